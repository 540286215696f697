/*
 * Offers rows that open the pageSelector route with different parameters, and writes each answer
 * back into the row that asked. The two records of parameters become rows through field, which
 * passes the current picks and an onSelect callback along with the navigation. When that callback
 * runs, the records land in picks under the row's name, and the next render shows them. One more
 * row opens the colleagues already picked, for viewing. The last sample shows plain list rows and
 * takes no part in this flow.
 */
import {CheckListItem, ListItem, ListItemWithArrow, TagType} from '@tamo/common'
import type {PageSelectorParams, SelectionRecord} from '@tamo/common/components/PageSelector/types'
import {TamoText, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

const formater = {labelKey: 'name'}
const colleagues = {mode: 'small', url: '/erp-mdm/qel.erp.user.page', formater}
const clients = {mode: 'small', url: '/kms/qel.kms.client.choose.find', formater, client: true}
const stores = {mode: 'large', url: '/erp-mdm/qel.erp.store.short.page', formater}
/**
 * The second argument of map is the index, so the ids run from 1 to 4 and none of them is 0.
 */
const reasons = ['临期', '破损', '送错商品', '运输途中冷链中断，到店时中心温度已经高于验收标准，门店拒收整批商品'].map(
  (name, place) => ({id: place + 1, name}),
)

/**
 * Built on colleagues, so the data source is the same and just the drawing of a row differs. A
 * missing description becomes an empty text instead of the word undefined.
 */
const cards: PageSelectorParams = {
  ...colleagues,
  singleLook: true,
  renderItem: ({label, item, selected}) => (
    <View style={[styles.card, selected && styles.selected]}>
      <TamoText semiBold font_size_4>
        {label}
      </TamoText>
      <TamoText grey_45 font_size_2>
        {String(item.description ?? '')}
      </TamoText>
    </View>
  ),
}

/**
 * The keys of this record and of single serve as label, title and key into picks at once, so a
 * name must not occur in both, or two rows would share one selection.
 */
const several: Record<string, PageSelectorParams> = {
  同事: {...colleagues, multiple: true, showTag: true, isReset: true, callBackRoute: 'RemoteAppBase.KitPageSelectors'},
  客户: {...clients, multiple: true, placeholder: '客户名称或手机号'},
  门店: {...stores, multiple: true},
}

const single: Record<string, PageSelectorParams> = {
  负责人: colleagues,
  退货原因: {mode: 'small', lists: reasons, formater},
  调入门店: stores,
  审批人: {...cards, confirmButton: '确定'},
  交接人: cards,
}

export default function KitPageSelectors({navigation}: RemoteScreenProps) {
  const [picks, setPicks] = useState<Record<string, SelectionRecord[]>>({})

  function field([name, params]: [string, PageSelectorParams]) {
    const selectedList = picks[name] ?? []
    // Ten names at most keep the row short, and a record without a name is shown by its id.
    const names = selectedList.slice(0, 10).map(pick => pick.name ?? pick.id)
    // With 12 picks the row reads "12 个：" and then ten names. A single pick shows its name alone,
    // and no pick leaves both parts empty, which brings up the prompt 请选择.
    const count = selectedList.length > 1 ? `${selectedList.length} 个：` : ''
    // Built from the latest state, because the callback may run long after the render that made
    // it. A plain copy of picks could drop what other rows have received since.
    const onSelect = (records: SelectionRecord[]) => setPicks(now => ({...now, [name]: records}))
    return (
      <ListItemWithArrow
        key={name}
        label={name}
        value={count + names.join('、') || '请选择'}
        onPress={() => navigation.navigate('pageSelector', {...params, title: `选择${name}`, selectedList, onSelect})}
      />
    )
  }

  // Reads the selection of the row 同事, so renaming that key in several must be matched here.
  // Before the first pick selectedList is undefined.
  const look = {mode: 'small', multiple: true, look: true, hideSearch: false, formater, selectedList: picks.同事}
  return (
    <SamplePage title="选择页面">
      <Sample name="多选与查看" note="1000 位同事一次取回，3000 家门店分页加载" stacked>
        <View>
          {Object.entries(several).map(field)}
          <ListItemWithArrow
            label="已选同事"
            value="查看"
            onPress={() => navigation.navigate('pageSelector', {...look, title: '已选同事'})}
          />
        </View>
      </Sample>
      <Sample name="单选" note="审批人和交接人的行由页面自己绘制" stacked>
        <View>{Object.entries(single).map(field)}</View>
      </Sample>
      <Sample name="列表行" stacked>
        <View>
          <ListItem prefix="*" label="保质期" value="180" suffix="天" />
          <ListItem label="状态" component={<TamoText primary_10>已审核</TamoText>} />
          <CheckListItem
            multiple
            label="华南果品"
            desc="每周二、周五送货"
            tag={{tagLable: '供应', tagType: TagType.GREEN}}
          />
          <CheckListItem label="王建华" client={{type: 'INTENT', phone: '13700000001'}} />
          <CheckListItem disable label="不可选" />
          <CheckListItem disable checked label="已选，不可取消" />
        </View>
      </Sample>
    </SamplePage>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: TOKEN.space_1,
    marginHorizontal: TOKEN.space_3,
    marginBottom: TOKEN.space_2,
    padding: TOKEN.space_3,
    borderWidth: 1,
    borderColor: '#fff',
    borderRadius: TOKEN.border_radius_m,
    backgroundColor: '#fff',
  },
  selected: {borderColor: '#1A6AFF', backgroundColor: '#E8F4FF'},
})
