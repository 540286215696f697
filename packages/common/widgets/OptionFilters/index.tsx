/*
 * Renders filter sections whose options are chips: four status filters and one for a time range.
 * OptionFilter is the shared body, to which each exported filter passes a fixed option list from
 * tagSelectFields and the caller's remaining properties. The status filters keep no state and
 * leave the current value to the caller, while the time filter holds its own choice and reports it
 * as a range.
 */
import {FilterFrame} from '@tamo/common/blocks/FilterSection'
import {XTagSelect} from '@tamo/common/components/XTagSelect'
import {type BoxStyleProps, splitView} from '@tamo/common/styles/boxStyle'
import {dayjs} from '@tamo/core/dates'
import {useMirror} from '@tamo/tamo/held'
import type {ViewProps} from 'react-native'
import {tagSelectFields} from '../selectFields'

type Box = BoxStyleProps & ViewProps

type Status = string | number

type StatusFilterProps = Box & {
  title?: string
  value?: Status | null
  onChange?: (value: Status, index: number) => void
}

type Options = StatusFilterProps & {field: {name: string; value: Status}[]}

function OptionFilter({title, field, value, onChange, children: _children, ...box}: Options) {
  // The caller's own style comes last, so it wins over the short box properties where both set the
  // same thing.
  const [look, view] = splitView(box)
  return (
    <FilterFrame {...view} title={title} style={[look, view.style]}>
      <XTagSelect field={field} value={value ?? ''} onChange={onChange} />
    </FilterFrame>
  )
}

export const XFFilterDetailPickingStatus = ({title = '拣货状态', ...filter}: StatusFilterProps) => (
  <OptionFilter {...filter} title={title} field={tagSelectFields.detailPickingStatus} />
)

export const XFFilterPickingStatus = ({title = '拣货状态', ...filter}: StatusFilterProps) => (
  <OptionFilter {...filter} title={title} field={tagSelectFields.pickingStatus} />
)

export const XFFilterPlatoonStatus = ({title = '状态', ...filter}: StatusFilterProps) => (
  <OptionFilter {...filter} title={title} field={tagSelectFields.platoonStatus} />
)

export const XFFilterVerificationStatus = ({title = '核验状态', ...filter}: StatusFilterProps) => (
  <OptionFilter {...filter} title={title} field={tagSelectFields.verificationStatus} />
)

type TimeRange = {start_time: string | null; end_time: string | null}

type XFFilterTimeRangeProps = Box & {
  /** Days back from today; none or 0: any time. */
  value?: number | null
  onChange?: (range: TimeRange, days: number | null) => void
}

const dayBefore = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD')

export function XFFilterTimeRange({value, onChange, ...box}: XFFilterTimeRangeProps) {
  const [chosen, setChosen] = useMirror(value)

  function choose(days: number) {
    setChosen(days)
    // Both ends are whole days, so on the 10th a choice of 7 runs from the 3rd 00:00:00 to the
    // 10th 23:59:59, eight calendar days. A choice of 0 sets no limit and reports null for both
    // ends and for the days.
    if (days) onChange?.({start_time: `${dayBefore(days)} 00:00:00`, end_time: `${dayBefore(0)} 23:59:59`}, days)
    else onChange?.({start_time: null, end_time: null}, null)
  }

  return (
    <OptionFilter
      {...box}
      title="时间范围"
      field={tagSelectFields.timeRange}
      value={chosen || 0}
      onChange={days => choose(Number(days))}
    />
  )
}
