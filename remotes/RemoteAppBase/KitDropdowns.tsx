/*
 * Shows dropdowns as a bar, as single fields, with options from a request and with a free-form
 * popup. The dropdowns with choices report into one growing list, and the line at the top prints
 * the number and raw value of the latest report, which makes the shape each variant delivers
 * visible. Two dropdowns share one controlled choice, while the others aren't given a current
 * value by the page.
 */
import {PageWrapper} from '@tamo/common'
import {
  TamoBaseDropdownList,
  TamoButton,
  TamoDropdown,
  TamoDropdownList,
  TamoDropdownListButton,
  TamoText,
  TamoToast,
  TOKEN,
} from '@tamo/tamo'
import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {longName, optionsOf, searches, storeOptions} from '../storeOptions'
import {Choices} from './Choices'
import {Sample, ThemeSwitch} from './Sample'

const orders = optionsOf('最新下单', '金额最高', longName)
const states = optionsOf('待审核', '待发货', '待收货', '已完成')
/**
 * These use name and code instead of the usual label and value, so the dropdown showing them needs
 * the fieldName mapping. Its default is given by code, in an array.
 */
const carriers = [
  {name: '自有车队', code: 'own'},
  {name: '冷链专线', code: 'cold'},
]

/**
 * The popup of the base dropdown receives a setter as its third argument, and its button uses that
 * to close it. The page holds no state for this popup.
 */
export default function KitDropdowns() {
  const [reports, setReports] = useState<unknown[]>([])
  // Shared by the side panel near the top and the dropdown at the bottom of the page, so a change
  // in one also shows in the other.
  const [chosen, setChosen] = useState<string[]>()
  // Picks the params for the request and is the key of that dropdown as well. A new search
  // therefore mounts a fresh one, without the choice made under the previous params.
  const [search, setSearch] = useState<keyof typeof searches>('100 家')
  // Builds a new array, so React sees a change even if the same value is reported twice. The
  // length is the running number: the third report reads 第 3 次.
  const report = (values: unknown) => setReports([...reports, values])
  const stateField = {
    isMultiSelect: true,
    options: states,
    value: chosen,
    // Both steps are needed: the first feeds the choice back to the two dropdowns, the second
    // updates the line at the top.
    onChange(values: string[]) {
      setChosen(values)
      report(values)
    },
  }
  return (
    <PageWrapper title="下拉选择" theme="light-content">
      <ThemeSwitch />
      <TamoDropdown>
        <TamoDropdown.Item options={orders} defaultValue="最新下单" onChange={report} />
        <TamoDropdown.Multiple options={states} placeholder="状态" onChange={report} />
        <TamoDropdown.Text title="更多" onPress={() => TamoToast.show('更多')} />
      </TamoDropdown>
      <ScrollView contentContainerStyle={styles.page}>
        <TamoText grey_45 numberOfLines={1}>
          {reports.length ? `第 ${reports.length} 次：${JSON.stringify(reports.at(-1))}` : '还没有选择'}
        </TamoText>
        <Sample name="TamoDropdownList" note="单选、自己的字段名、右侧面板">
          <TamoDropdownList isFormItem={false} options={orders} placeholder="排序" onChange={report} />
          <TamoDropdownList
            isFormItem={false}
            options={carriers}
            fieldName={{label: 'name', value: 'code'}}
            defaultValue={['cold']}
            onChange={report}
          />
          <TamoDropdownList {...stateField} horizontal showSearch placeholder="侧边状态" />
        </Sample>
        <Sample name="从服务取得选项" stacked>
          <Choices among={searches} chosen={search} onChoose={setSearch} />
          <TamoDropdownList
            key={search}
            isMultiSelect
            isFormItem={false}
            showSearch
            searchConfig={{placeholder: '门店名称'}}
            request={storeOptions}
            params={searches[search]}
            placeholder="门店"
            onChange={report}
          />
        </Sample>
        <Sample name="TamoBaseDropdownList">
          <TamoBaseDropdownList
            buttonPadding={11}
            renderText={visible => <TamoDropdownListButton visible={visible}>配送说明</TamoDropdownListButton>}
            popupRender={(_visible, _anchor, setVisible) => (
              <View style={styles.page}>
                <TamoText grey_7>每天下午四点以前下单，次日上午送达。</TamoText>
                <TamoButton onPress={() => setVisible(false)}>知道了</TamoButton>
              </View>
            )}
          />
        </Sample>
        <Sample name="页面下方的向上展开">
          <TamoDropdownList {...stateField} showSearch placeholder="订单状态" />
        </Sample>
      </ScrollView>
    </PageWrapper>
  )
}

/**
 * Used for the scrolled content and again inside the popup, so a change affects both.
 */
const styles = StyleSheet.create({page: {padding: TOKEN.space_3, gap: TOKEN.space_3}})
