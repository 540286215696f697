import type {ScanResult} from '@tamo/core/codes'
import {emit} from '@tamo/phone/events'
import {CodeScanner} from '../../blocks/CodeScanner'

export type ScanRecord = Omit<ScanResult, 'data'>

type TamoScanCodeProps = {
  show?: boolean
  setShow(show: boolean): void
  setBarCodes?: (record: ScanRecord) => void
  /** The record goes out as the device event "onEvent", and not to `setBarCodes`. */
  isEvent?: boolean
  /** Has no effect. */
  color?: string
}

/** The scanner that its caller opens. The widget of this name is a button that opens its own. */
export const TamoScanCode = ({show = false, setShow, setBarCodes, isEvent}: TamoScanCodeProps) => (
  <CodeScanner
    visible={show}
    closeSize={28}
    skipsUnreadable
    onScan={({data, ...record}) => (isEvent ? emit('onEvent', record) : setBarCodes?.(record))}
    onClose={() => setShow(false)}
  />
)
