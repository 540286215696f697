/*
 * Shows a calendar in a dialog and holds the marked day until one of the buttons is pressed. The
 * owner has to turn `show` off in `onClose`.
 */
import {XDatePicker} from '@tamo/common/components/XDatePicker'
import {XModal} from '@tamo/common/components/XModal'
import {dateFormat} from '@tamo/core/dates'
import {useMirror} from '@tamo/tamo/held'

type XFModalSelectDateProps = {
  /** "YYYY-MM-DD". */
  value?: string | null
  /** Hears of each press on a day. */
  onChange?: (date: string) => void
  show?: boolean
  /** Called by both buttons, after the operations of their own. */
  onClose: () => void
  onCancel?: () => void
  onConfirm?: (date: string) => void
}

export function XFModalSelectDate({value, onChange, show, onClose, onCancel, onConfirm}: XFModalSelectDateProps) {
  const [date, choose] = useMirror(value)

  return (
    <XModal
      show={show}
      type="modalCalendar"
      modalWidth="90%"
      onCancel={() => {
        // Returns to the current `value`. An owner that already stored the day from `onChange`
        // therefore keeps that day.
        choose(value)
        onCancel?.()
        onClose()
      }}
      onConfirm={() => {
        // With no day marked, `dateFormat()` without arguments supplies the reported date.
        onConfirm?.(date || dateFormat())
        onClose()
      }}
    >
      <XDatePicker
        value={date}
        onChange={day => {
          choose(day)
          onChange?.(day)
        }}
      />
    </XModal>
  )
}
