/*
 * Lists several ways of opening the department selection screen, one row for each. A row keeps its
 * own selection and hands it over as navigation params together with its state setter, and a call
 * to that setter updates the row's text. The rows differ only in the extra params they add.
 */
import type {Organization} from '@tamo/core/requests/endpoints'
import {TamoButton, TamoText} from '@tamo/tamo'
import {useState} from 'react'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

/**
 * The name is also the React key, so it must be unique. An entry without params adds nothing when
 * it is spread.
 */
const ways = [
  {name: '同级多选', note: '四级共 1000 个部门；选了一个，其他层级就不能再选'},
  {name: '上下级联动', note: '选中上级，下级随之选中', params: {mutex: true}},
  {name: '只有一级', note: '只能选一个', params: {queryParams: {max_level: 1}}},
  {name: '排除本部门', note: '“营运中心”始终不能选', params: {queryParams: {org_id: '7001'}}},
  {name: '加载失败', note: '服务里没有这张列表', params: {url: '/kms/qel.kms.department.missing'}},
]

/**
 * The extra params are spread after selectedList and onSelect, so a key of either name in them
 * would take their place.
 */
function Way({name, note, params, navigation}: (typeof ways)[number] & Pick<RemoteScreenProps, 'navigation'>) {
  // The setter itself is the callback. It expects the complete new list, not a single department,
  // since it replaces the old one.
  const [selectedList, onSelect] = useState<Organization[]>([])
  const names = selectedList.map(({name}) => name).join('、')
  return (
    <Sample name={name} note={note}>
      <TamoButton size="m" onPress={() => navigation.navigate('departmentSelect', {selectedList, onSelect, ...params})}>
        选择部门
      </TamoButton>
      <TamoText grey_7 font_size_3 numberOfLines={3} style={{flex: 1}}>
        {selectedList.length ? `已选 ${selectedList.length} 个：${names}` : '未选择'}
      </TamoText>
    </Sample>
  )
}

export default function KitDepartments({navigation}: RemoteScreenProps) {
  return (
    <SamplePage title="部门选择">
      {ways.map(way => (
        <Way key={way.name} {...way} navigation={navigation} />
      ))}
    </SamplePage>
  )
}
