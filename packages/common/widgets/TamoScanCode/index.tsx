import {XIcon} from '@tamo/common/components/XIcon'
import {showToast} from '@tamo/theme/floating'
import type {StyleProp, ViewStyle} from 'react-native'

type ScanResult = {
  code?: string
  item_id?: number | string
  data?: {item_id?: number | string; store_id?: number | string}
}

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

/** The scan button. It has no camera yet, and says so. */
export const TamoScanCode = ({color = '#999999', size = 24, style}: TamoScanCodeProps) => (
  <XIcon name="scan" color={color} size={size} style={style} onPress={() => showToast('相机扫码即将上线，敬请期待')} />
)
