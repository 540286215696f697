/*
 * Shows the ways to choose stores and the search bar. The first sample prints the list held in the
 * host's shared store, while the store-choosing screens write to a list kept by this page. Those
 * screens are opened by navigation and hand back their result through setters or callbacks passed
 * as parameters. The search bars that can be edited share one searched text, which appears in the
 * note.
 */
import {commonStyles, XSearchBar} from '@tamo/common'
import {TamoStoreText} from '@tamo/common/widgets'
import type {StoreRecord} from '@tamo/core/session'
import {hostStore} from '@tamo/core/stores'
import {TamoButton, TamoText, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

const postUrl = '/erp-mdm/qel.erp.store.short.page'

/**
 * Each entry is spread over the common parameters when its button is pressed, and its key is the
 * label. Three entries return by 'goBack' and one names this page's route. The last two bring
 * about an empty result and a failed request, by an unknown state and by a missing path.
 */
const ways = {
  单选: {postUrl, backRoute: 'goBack'},
  全部门店: {postUrl, backRoute: 'RemoteAppBase.KitStores', isMultiple: true, postParams: {}},
  没有结果: {postUrl, backRoute: 'goBack', isMultiple: true, postParams: {states: ['UNKNOWN']}},
  加载失败: {postUrl: '/erp-mdm/qel.erp.missing.page', backRoute: 'goBack', isMultiple: true, postParams: {}},
}

/**
 * Names at most five stores but counts them all. Seven stores give “7 家：”, five names and an
 * ellipsis; exactly five get no ellipsis.
 */
function Names({stores}: {stores: StoreRecord[]}) {
  const names = stores.slice(0, 5).map(({store_name}) => store_name)
  return (
    <TamoText grey_45 font_size_3>
      {stores.length ? `${stores.length} 家：${names.join('、')}${stores.length > 5 ? '…' : ''}` : '还没有选择'}
    </TamoText>
  )
}

export default function KitStores({navigation}: RemoteScreenProps) {
  // Subscribes to the list alone, so other changes in the host store do not render this page
  // again.
  const switched = hostStore(state => state.storeList)
  const [stores, setStores] = useState<StoreRecord[]>([])
  const [searched, setSearched] = useState('')
  // The screen is given the state by name: listName and setListName must match the keys inside
  // model, so renaming one means renaming the other.
  const mine = {model: {stores, setStores}, listName: 'stores', setListName: 'setStores'}
  // Cancelling empties the searched text, which brings the hint back into the note.
  const search = {onSubmit: setSearched, onCancel: () => setSearched('')}

  return (
    <SamplePage title="门店选择">
      <Sample name="TamoStoreText" note="右边的一个按门店编号选择" stacked>
        <View style={[commonStyles.searchBox, styles.band, styles.switchers]}>
          <TamoStoreText />
          <TamoStoreText isH5 textSize={14} />
        </View>
        <Names stores={switched} />
      </Sample>
      <Sample name="TamoSelectStore">
        {Object.entries(ways).map(([name, way]) => (
          <TamoButton key={name} size="s" onPress={() => navigation.navigate('TamoSelectStore', {...mine, ...way})}>
            {name}
          </TamoButton>
        ))}
        <TamoButton
          size="s"
          onPress={() =>
            navigation.navigate('selectStoreH5', {
              storeIds: stores.map(({id}) => id),
              // The returned list replaces the former choice. The ids of that choice are sent
              // along as storeIds.
              onSelect: ({list}: {list: StoreRecord[]}) => setStores(list),
            })
          }
        >
          按编号
        </TamoButton>
        <View style={styles.line}>
          <Names stores={stores} />
        </View>
      </Sample>
      <Sample name="XSearchBar" note={searched ? `搜索：${searched}` : '输入后按回车'} stacked>
        <XSearchBar {...search} />
        <View style={[commonStyles.searchBox, styles.band]}>
          <XSearchBar {...search} fillOpacity showCancel placeholder="搜索之后出现取消" />
        </View>
        <XSearchBar editable={false} value="不能修改的一段很长的文字，到了清除图标的前面就不再显示" />
      </Sample>
    </SamplePage>
  )
}

const styles = StyleSheet.create({
  band: {paddingTop: 12, borderRadius: TOKEN.border_radius_m},
  switchers: {minHeight: 44, flexDirection: 'row', gap: TOKEN.space_3, paddingTop: 0, paddingBottom: 0},
  line: {width: '100%'},
})
