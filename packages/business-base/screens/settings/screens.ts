/*
 * Ties each settings route to the module to import and the export to show from it. The imports sit
 * in functions, which leaves their moment to `screensOf`.
 */
import {type Feature, screensOf} from '@tamo/core/navigation'

declare module '@tamo/core/navigation/routes' {
  // `undefined` means that the route takes no parameters. A new route needs a line here and one
  // below.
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

/**
 * Route and export names can differ: `ScanPage` shows `ScannerPage`, and `ArivaSaid` shows
 * `BasicScaleExample`.
 */
export default {
  mine: {
    NoticeSetting: screensOf(() => import('./NoticeSetting'))('NoticeSetting'),
    HardwareSetting: screensOf(() => import('./HardwareSetting'))('HardwareSetting'),
    HelpPage: screensOf(() => import('./help'))('HelpPage'),
    LabelPrintPage: screensOf(() => import('./LabelPrintPage'))('LabelPrintPage'),
    ScanPage: screensOf(() => import('./bluetooth'))('ScannerPage'),
    BlueConnect: screensOf(() => import('./bluetooth'))('BlueConnect'),
    BluetoothSaid: screensOf(() => import('./bluetooth'))('ScalePage'),
    ArivaSaid: screensOf(() => import('./network-scale'))('BasicScaleExample'),
  },
} satisfies Feature
