import {CodeScanner} from '@tamo/common/blocks/CodeScanner'
import {XIcon} from '@tamo/common/components/XIcon'
import type {ScanResult} from '@tamo/core/codes'
import {emit} from '@tamo/phone/events'
import {useState} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

type TamoScanCodeProps = {
  setBarCodes?: (result: ScanResult) => void
  /** The result goes out as the device event "onEvent", and not to `setBarCodes`. */
  isEvent?: boolean
  /** With `isEvent`: to `setBarCodes` as well. */
  sameTime?: boolean
  color?: string
  size?: number
  style?: StyleProp<ViewStyle>
}

/** The scan button, with a scanner of its own. */
export function TamoScanCode({setBarCodes, isEvent, sameTime, color = '#999999', size = 24, style}: TamoScanCodeProps) {
  const [open, setOpen] = useState(false)

  function handOn(result: ScanResult) {
    const {data, ...record} = result
    if (isEvent) emit('onEvent', record)
    if (!isEvent || sameTime) setBarCodes?.(result)
  }

  return (
    <>
      <XIcon name="scan" color={color} size={size} style={style} onPress={() => setOpen(true)} />
      <CodeScanner visible={open} closeSize={18} onScan={handOn} onClose={() => setOpen(false)} />
    </>
  )
}
