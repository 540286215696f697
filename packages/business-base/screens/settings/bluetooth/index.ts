export {BlueConnect} from './BlueConnect'
export {ScanPage as ScalePage} from './ScalePage'
export {ScanPage as ScannerPage} from './ScannerPage'
