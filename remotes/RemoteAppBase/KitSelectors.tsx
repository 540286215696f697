/*
 * Shows the pickers that lay their choices out flat, using fixed lists and one list loaded on
 * request. The segmented control and the first selector share one period, so a press in either
 * moves both. The multiple-choice selector is controlled by its own list of chosen reasons, which
 * its note prints. The single-choice and disabled samples hold no state here, while the last one
 * takes its request parameters from the choice above it.
 */
import {TamoButton, TamoSegmentedControl, TamoSelector, TamoSelectorNew, TamoToast} from '@tamo/tamo'
import {Col} from '@tamo/theme/grid'
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {longName, optionsOf, searches, storeOptions} from '../storeOptions'
import {Choices} from './Choices'
import {Sample, SamplePage} from './Sample'

/**
 * Only the last entry is disabled. Several samples below take slice(0, 3), which gives 今天, 昨天 and
 * 近七天, so the order matters: moving the disabled entry to the front would put it into those
 * samples too.
 */
const periods = [
  ...optionsOf('今天', '昨天', '近七天', '本月', '上个季度'),
  {label: '去年', value: '去年', disabled: true},
]
const reasons = [
  ...optionsOf('破损', '临近保质期', '包装标签不符合', longName, '错发', '少件'),
  {label: '其他', value: '其他', disabled: true},
]

export default function KitSelectors() {
  // Undefined means no limit and is set by the 不限 button. The selector can also set 本月, which is
  // not among the three segments, so the segmented control must cope with a selectKey that matches
  // none of its options.
  const [period, setPeriod] = useState<string | undefined>('今天')
  const [chosen, setChosen] = useState(['破损'])
  // Holds a key of searches, not the parameters themselves. It also serves as the React key of the
  // selector it feeds, so a new choice mounts a fresh selector and drops the state of the old one.
  const [search, setSearch] = useState<keyof typeof searches>('100 家')
  return (
    <SamplePage title="平铺选择">
      <Sample name="TamoSegmentedControl" stacked>
        <TamoSegmentedControl value={periods.slice(0, 3)} selectKey={period} onChange={setPeriod} />
        <TamoSegmentedControl value={optionsOf('全部门店', longName)} />
      </Sample>
      <Sample name="TamoSelector" stacked>
        <TamoSelector
          title="下单时间"
          option={periods}
          value={period}
          onChange={setPeriod}
          extra={
            <Col span={12}>
              <TamoButton square size="m" type="ghost" onPress={() => setPeriod(undefined)}>
                不限
              </TamoButton>
            </Col>
          }
        />
        <TamoSelector title="两行" option={reasons} numberOfLines={2} />
      </Sample>
      <Sample name="TamoSelectorNew" note={`已选：${chosen.join('、') || '无'}`} stacked>
        <TamoSelectorNew
          mode="multiple"
          title="退货原因"
          description="最多选三个"
          options={reasons}
          maxSelection={3}
          value={chosen}
          onChange={setChosen}
          onConfirm={values => TamoToast.show(`${values.length} 个原因`)}
          style={styles.flush}
        />
      </Sample>
      <Sample name="单选 · 停用" stacked>
        <TamoSelectorNew options={periods.slice(0, 3)} columns={3} showActionButtons={false} style={styles.flush} />
        <TamoSelectorNew options={periods.slice(0, 3)} columns={3} disabled style={styles.flush} />
      </Sample>
      <Sample name="从服务取得选项" stacked>
        <Choices among={searches} chosen={search} onChoose={setSearch} />
        <TamoSelector
          key={search}
          request={storeOptions}
          params={searches[search]}
          span={12}
          buttonProps={{size: 's'}}
        />
      </Sample>
    </SamplePage>
  )
}

const styles = StyleSheet.create({flush: {padding: 0}})
