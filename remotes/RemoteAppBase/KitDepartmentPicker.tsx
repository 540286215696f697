/*
 * Shows the department picker in several setups: multiple, single, with the first level barred,
 * and opened by the page. A small hook gives each sample its own choice, as props to spread on the
 * picker and a line of text reporting the result. The options come from a request function, which
 * either asks the service or wraps the bundled departments in a response.
 */
import {ErpHttp} from '@tamo/core/requests'
import {departments, TamoButton, TamoDepartmentPicker, TamoText} from '@tamo/tamo'
import {useState} from 'react'
import {Sample, SamplePage} from './Sample'

type Department = (typeof departments)[number]

const fromService = (params: object) =>
  ErpHttp.post<Department[]>('/kms/qel.kms.department.find', params, {callerTells: true})
/**
 * Async, and with the list under data, so a picker can use it in place of the service call.
 */
const fromSamples = async () => ({code: 0, data: departments})
const header = {title: '选择部门'}

/**
 * Ids and records are stored in one object and replaced together, so the count and the paths in
 * the report come from the same confirmation.
 */
function useChoice() {
  const [chosen, setChosen] = useState<{ids: number[]; records: Department[]}>({ids: [], records: []})
  // At most three paths are spelled out, however many are chosen: with five departments the report
  // counts 5 and names the first three. A record without a path leaves a blank between the
  // separators.
  const paths = chosen.records.slice(0, 3).map(({path}) => path?.join('/'))
  return {
    field: {
      value: chosen.ids,
      popupHeaderConfig: header,
      onOk: (ids: number[], records: Department[]) => setChosen({ids, records}),
    },
    report: (
      <TamoText grey_45 font_size_2 numberOfLines={2}>
        {chosen.ids.length ? `已选 ${chosen.ids.length} 个：${paths.join('、')}` : '还没有选择'}
      </TamoText>
    ),
  }
}

export default function KitDepartmentPicker() {
  // One hook call for each sample keeps the choices apart. The calls must stay in this fixed order
  // and outside conditions, as React matches hook state by call order.
  const [many, one, barred, outer] = [useChoice(), useChoice(), useChoice(), useChoice()]
  // Belongs to the last sample alone, where the button opens the picker and both closing and
  // confirming set it back.
  const [visible, setVisible] = useState(false)
  return (
    <SamplePage title="部门弹层">
      <Sample name="多选" note="从服务取得 5,000 个部门" stacked>
        <TamoDepartmentPicker {...many.field} request={fromService} placeholder="选择协办部门" />
        {many.report}
      </Sample>
      <Sample name="单选" note="113 个示例部门，最深六级" stacked>
        <TamoDepartmentPicker {...one.field} multiple={false} request={fromSamples} placeholder="选择所属部门" />
        {one.report}
      </Sample>
      <Sample name="第一级不可选" stacked>
        <TamoDepartmentPicker {...barred.field} request={fromSamples} disabledLevel={1} hasAllCheck={false} />
        {barred.report}
      </Sample>
      <Sample name="由页面打开和关闭" stacked>
        <TamoDepartmentPicker
          {...outer.field}
          request={fromService}
          params={{max_level: 2}}
          placeholder="选择抄送部门"
          modalVisible={visible}
          setModalVisible={setVisible}
          onClose={() => setVisible(false)}
          onOk={(ids, records) => {
            // This handler stands after the spread and so replaces the one from the hook. It has
            // to pass the choice on itself, or the report would stay as it was.
            outer.field.onOk(ids, records)
            setVisible(false)
          }}
        />
        <TamoButton square type="ghost" onPress={() => setVisible(true)}>
          打开
        </TamoButton>
      </Sample>
    </SamplePage>
  )
}
