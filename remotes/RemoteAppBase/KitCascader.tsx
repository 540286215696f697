/*
 * Shows one cascading picker in seven set-ups, from regions loaded level by level to a picker
 * without options. Each set-up has its own visibility and selection and is drawn as a button, a
 * line with the result and the picker itself. Options come either from a shared load or from a
 * fixed list. While a load is running the button is disabled, and after a failure the same button
 * tries again.
 */
import {Failure, failureText, type Load, useLoad} from '@tamo/core/requests'
import {findCategoryTree, findRegions} from '@tamo/core/requests/endpoints'
import {TamoButton, TamoCascader, TamoIconfontNew, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {type ComponentProps, useState} from 'react'
import {StyleSheet} from 'react-native'
import {longName, optionsOf} from '../storeOptions'
import {Sample, SamplePage} from './Sample'

type CascaderProps = ComponentProps<typeof TamoCascader>
type Picked = {label?: string | number; value: string | number}

/**
 * Without a code it asks for the top level, otherwise for the children of that region.
 */
async function regionsIn(parent_code?: string) {
  const regions = await findRegions.data({parent_code}, {callerTells: true})
  // Turns an answer that isn't a list, null included, into a failure with a readable text, so it
  // takes the same way as a failed request. An empty list passes.
  if (!Array.isArray(regions)) throw new Failure('地区资料不完整')
  return regions
}

const byRegion: CascaderProps = {
  fieldNames: {label: 'name', value: 'code', isLeaf: 'leaf'},
  // The last node of the path is the one being opened, and its value is the parent code of the
  // next level.
  loadData: path =>
    regionsIn(String(path.at(-1)?.value)).catch(error => {
      TamoToast.show(failureText(error))
      // Thrown again because a catch that only shows the toast would resolve with undefined, and
      // the picker would take the load as done.
      throw error
    }),
}

const byCategory: CascaderProps = {multiple: true, fieldNames: {label: 'name', value: 'id'}}

const avatar = <TamoIconfontNew name="dianpu" size={20} color={TOKEN.grey_45} />
/**
 * The label is also the value, so store names must differ from each other.
 */
const store = (label: string, subtitle: string, disabled = false) => ({label, value: label, subtitle, avatar, disabled})
/**
 * Covers the uneven cases: a disabled store in an enabled region, a disabled region with a store
 * in it, and a top entry without children. The long name is used twice, but under different
 * values.
 */
const stores = [
  {
    label: '华东大区',
    value: 'east',
    children: [
      store(longName, '直营 · 黄浦区'),
      store('杭州湖滨店', '加盟 · 上城区'),
      store('南京新街口店', '装修中', true),
    ],
  },
  {label: longName, value: 'flagship', children: optionsOf('一层卖场', '地下仓库')},
  {label: '筹备中的大区', value: 'planned', disabled: true, children: optionsOf('西安钟楼店')},
  {label: '总部', value: 'head'},
]

type WayProps = CascaderProps & {title: string; note: string; load?: Load<object[] | null>}

/**
 * A given load takes precedence over the options prop. Three cases follow: options present opens
 * the picker, a failure without options offers another try, and neither means still loading.
 */
function Way({note, load, ...cascader}: WayProps) {
  const [visible, setVisible] = useState(false)
  const [picked, setPicked] = useState<Picked[]>([])
  const options = load ? load.data : cascader.options
  // Joins at most 20 names, as the line is cut after three rows anyway, while the count still
  // tells the full number.
  const names = picked.slice(0, 20).map(({label}) => label)
  const result = picked.length ? `已选 ${picked.length} 个：${names.join('、')}` : '未选择'
  return (
    <Sample name={cascader.title} note={note}>
      <TamoButton
        size="m"
        accessibilityLabel={load?.failed ? undefined : cascader.title}
        disabled={!options && !load?.failed}
        onPress={() => (options ? setVisible(true) : load?.again())}
      >
        {load?.failed ? '重试' : '选择'}
      </TamoButton>
      <TamoText grey_7 font_size_3 numberOfLines={3} style={styles.result}>
        {load?.failed ?? (options ? result : '加载中…')}
      </TamoText>
      <TamoCascader
        {...cascader}
        labelInValue
        options={options}
        visible={visible}
        value={picked}
        onClose={() => setVisible(false)}
        onChange={value => {
          // Brings the three forms of a result to one list: undefined becomes [], a single item a
          // becomes [a], and a list [a, b] stays [a, b].
          setPicked([value ?? []].flat() as Picked[])
          setVisible(false)
        }}
      />
    </Sample>
  )
}

export default function KitCascader() {
  // The arrow function takes no parameters, which keeps the {} given to useLoad from reaching
  // regionsIn as a parent code. Both region pickers share this one load.
  const provinces = useLoad(() => regionsIn(), {})
  const categories = useLoad(findCategoryTree)
  return (
    <SamplePage title="级联选择">
      <Way
        {...byRegion}
        title="所在地区"
        note="逐级加载，只能选到最后一级"
        load={provinces}
        allowParentSelection={false}
      />
      <Way {...byRegion} title="配送范围" note="逐级加载，上下级各选各的" load={provinces} multiple checkStrictly />
      <Way
        {...byCategory}
        title="商品分类"
        note="5000 个分类；选满的一组按上级报告"
        load={categories}
        returnParentWhenAllChildrenSelected
      />
      <Way {...byCategory} title="主推分类" note="最多选三个" load={categories} maxCount={3} />
      <Way title="门店" note="头像与副标题；点名称选中，点箭头展开" options={stores} labelClickAction="select" />
      <Way title="停用" note="只能搜索和关闭" options={stores} multiple disabled />
      <Way title="没有选项" note="也没有搜索栏" options={none} multiple showSearch={false} />
    </SamplePage>
  )
}

/**
 * Kept outside the component so that each render passes the same empty list.
 */
const none: object[] = []

const styles = StyleSheet.create({result: {flex: 1}})
