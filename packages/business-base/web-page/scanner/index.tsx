import {useIsFocused} from '@react-navigation/native'
import {type ScanRecord, TamoScanCode} from '@tamo/common/components/TamoScanCode'
import {useState} from 'react'
import type {PageContext, PageService} from '../types'

export function useScannerOperations({sendMessageToH5}: PageContext): PageService {
  const [show, setShow] = useState(false)
  // The camera would cover a screen that opens over its page.
  const inView = useIsFocused()
  const setBarCodes = ({code, item_id}: ScanRecord) =>
    sendMessageToH5('codeResult', {codeType: code ? 'code' : 'item_id', codeValue: code ?? item_id})
  return {
    operations: {scanCode: () => setShow(true)},
    view: <TamoScanCode show={show && inView} setShow={setShow} setBarCodes={setBarCodes} />,
  }
}
