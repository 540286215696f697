/*
 * Gives a group of settings routes without headers, each showing the same placeholder; the route
 * names match those in `screens.ts`.
 */
import type {ScreenGroup} from '@tamo/core/navigation'
import {NotHereYet} from '../not-here-yet'

export const getMineScreen = (): ScreenGroup => ({
  screenOptions: {headerShown: false},
  screens: {
    NoticeSetting: NotHereYet,
    HardwareSetting: NotHereYet,
    HelpPage: NotHereYet,
    LabelPrintPage: NotHereYet,
    ScanPage: NotHereYet,
    BlueConnect: NotHereYet,
    BluetoothSaid: NotHereYet,
    ArivaSaid: NotHereYet,
  },
})
