import {cs} from '@tamo/common/styles'
import {dateFormat} from '@tamo/core/dates'
import type {GivenList} from '@tamo/theme/entries'
import {useRef, useState} from 'react'
import {FormProvider, useForm} from 'react-hook-form'
import {ScrollView, useWindowDimensions} from 'react-native'
import {SheetHeader} from '../../blocks/SheetHeader'
import {BottomUp} from '../BottomUp'
import {ButtonGroup} from '../ButtonGroup'
import {ProText} from '../ProText'
import {MonthWheels, type MonthWheelsHandle} from '../YearMonthPicker/MonthWheels'
import type {PeriodSheetProps} from '../YearMonthPicker/PeriodSheet'
import {type DateTypeTag, FilterTags} from './FilterTags'

/** `returnParameter` is the tag that was tapped last; empty before that, and after "重置". */
type YearMonthPickerFeeProps = PeriodSheetProps<{yearMonth: string; returnParameter: DateTypeTag}> & {
  hasFutureMonth?: boolean
  Tags?: GivenList<DateTypeTag>
}

/** A sheet that gives a month and the kind of date that is meant. It is a layer in its caller's view. */
export function YearMonthPickerFee({show, setShow, handleOk, dateStr, hasFutureMonth, Tags}: YearMonthPickerFeeProps) {
  const form = useForm({defaultValues: {flag: '制单日期'}})
  const {height} = useWindowDimensions()
  const wheels = useRef<MonthWheelsHandle>(null)
  const [returnParameter, setReturnParameter] = useState<DateTypeTag>({})
  // Each reset brings new wheels, so that none of them goes on turning.
  const [resets, setResets] = useState(0)
  if (resets && !show) setResets(0)

  const close = () => setShow(false)
  const confirm = () => {
    if (wheels.current) handleOk({yearMonth: wheels.current.shownMonth(), returnParameter})
    close()
  }
  const reset = () => {
    form.reset()
    setReturnParameter({})
    setResets(resets + 1)
  }

  return (
    <FormProvider {...form}>
      <BottomUp
        type="view"
        isVisible={show}
        // Further rows of tags make it higher.
        boxStyle={{height: 'auto', minHeight: Math.max(400, height / 2)}}
        iosSafeColor="#ffffff"
        onBackdropPress={close}
      >
        <SheetHeader title="日期选择" onCancel={close} onConfirm={confirm} confirmUnseen />
        <ScrollView showsVerticalScrollIndicator={false}>
          <FilterTags name="flag" title="日期类型" data={Tags} returnParameter={setReturnParameter} />
          <ProText style={[cs.bold, cs.mv10, cs.mt20]}>选择时间</ProText>
        </ScrollView>
        <MonthWheels
          key={resets}
          ref={wheels}
          dateStr={resets ? dateFormat(undefined, 'YYYY-MM') : dateStr}
          hasFutureMonth={hasFutureMonth}
          width="30%"
        />
        <ButtonGroup onReset={reset} onOk={confirm} />
      </BottomUp>
    </FormProvider>
  )
}
YearMonthPickerFee.displayName = 'YearMonthPickerFee'
