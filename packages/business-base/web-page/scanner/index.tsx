import {type ScanRecord, TamoScanCode} from '@tamo/common/components/TamoScanCode'
import {systemWindows} from '@tamo/phone/system-windows'
import {useState} from 'react'
import type {PageContext, PageService} from '../types'

export function useScannerOperations({sendMessageToH5}: PageContext): PageService {
  const [show, setShow] = useState(false)
  // The page may answer with an `alert`. An iPhone would drop that while the scanner leaves, and the page stand still.
  const setBarCodes = ({code, item_id}: ScanRecord) =>
    systemWindows.open(
      async () => sendMessageToH5('codeResult', {codeType: code ? 'code' : 'item_id', codeValue: code ?? item_id}),
      'unknown',
    )
  return {
    operations: {scanCode: () => setShow(true)},
    view: <TamoScanCode show={show} setShow={setShow} setBarCodes={setBarCodes} />,
  }
}
