import type {Feature} from '@tamo/core/navigation'
import {notHereYet} from '../not-here-yet/screen'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    NoticeSetting: undefined
    HardwareSetting: undefined
    HelpPage: undefined
    LabelPrintPage: undefined
    ScanPage: undefined
    BlueConnect: undefined
    BluetoothSaid: undefined
    ArivaSaid: undefined
  }
}

export default {
  mine: {
    NoticeSetting: notHereYet,
    HardwareSetting: notHereYet,
    HelpPage: notHereYet,
    LabelPrintPage: notHereYet,
    ScanPage: notHereYet,
    BlueConnect: notHereYet,
    BluetoothSaid: notHereYet,
    ArivaSaid: notHereYet,
  },
} satisfies Feature
