/*
 * Opens the organization and template pages and shows what was chosen there. The current choice
 * and the state setters travel out as navigation params, and the opened page reports back by
 * calling those setters. Each button differs only in the params it adds.
 */
import type {Organization, QueryTemplate} from '@tamo/core/requests/endpoints'
import {TamoButton, TamoText} from '@tamo/tamo'
import {useState} from 'react'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

type Opener = Pick<RemoteScreenProps, 'navigation'>

/**
 * Each key is the button's text, and its value is spread last into the params, so an entry could
 * also replace the title or the callbacks. The empty entry adds nothing.
 */
const ways = {
  同级多选: {},
  上下级联动: {mutex: true},
  只有一级: {url: '/erp-mdm/qel.erp.org.company.find'},
  加载失败: {url: '/erp-mdm/qel.erp.org.missing'},
}

const types = {我的模板: undefined, 一百个: 'STORE', 没有模板: 'NONE'}

function Organizations({navigation}: Opener) {
  // The state is named after the params that the opened page receives, so both can be passed in
  // shorthand. Passing the list along carries the earlier choice into the next visit.
  const [selectedList, onSelect] = useState<Organization[]>([])
  const names = selectedList.map(({name}) => name).join('、')
  return (
    <Sample name="组织" note="四级共 1000 个组织；已选的会带到下一次选择里">
      {Object.entries(ways).map(([way, params]) => (
        <TamoButton
          key={way}
          size="m"
          onPress={() =>
            navigation.navigate('organizationSelect', {title: '选择组织', selectedList, onSelect, ...params})
          }
        >
          {way}
        </TamoButton>
      ))}
      <Result text={names ? `已选 ${selectedList.length} 个：${names}` : '未选择组织'} />
    </Sample>
  )
}

function Templates({navigation}: Opener) {
  const [selected, onSelect] = useState<QueryTemplate>()
  // The update works on the selection held at that moment, as the call comes from another page.
  // With template 3 selected, deleting 5 changes nothing, and deleting 3 clears the selection.
  const onDelete = ({id}: QueryTemplate) => onSelect(held => (held?.id === id ? undefined : held))
  return (
    <Sample name="筛选模板" note="点星标设为默认，向左滑动删除">
      {Object.entries(types).map(([name, type]) => (
        <TamoButton
          key={name}
          size="m"
          onPress={() => navigation.navigate('filterTemplatePage', {type, selected, onSelect, onDelete})}
        >
          {name}
        </TamoButton>
      ))}
      <Result text={selected ? `已选模板：${selected.name}` : '未选择模板'} />
    </Sample>
  )
}

const Result = ({text}: {text: string}) => (
  <TamoText grey_7 font_size_3 numberOfLines={6} style={{width: '100%'}}>
    {text}
  </TamoText>
)

export default function KitOrganizations({navigation}: RemoteScreenProps) {
  return (
    <SamplePage title="组织与筛选模板">
      <Organizations navigation={navigation} />
      <Templates navigation={navigation} />
    </SamplePage>
  )
}
