import type {PrinterDevice} from '@tamo/phone/printer/types'
import {useEffect, useMemo, useState} from 'react'
import {blueSetting} from './blueSetting'
import {closePrint, connectPrint, getConnectItem, type PrintUser} from './connection'
import {type Customize, printItem} from './printItem'
import {getPrintPaperSpecification, getPrintType} from './storedSettings'

/** Drives the label printers. Its operations stay the same from one drawing to the next. */
export function useBlueHook() {
  const printType = blueSetting(state => state.printType)
  const [loading, setLoading] = useState(false)
  const [user] = useState<PrintUser>({family: printType, setLoading})

  useEffect(() => {
    user.family = blueSetting.getState().printType
    return blueSetting.subscribe((now, before) => {
      if (now.printType !== before.printType) user.family = now.printType
    })
  }, [user])

  const operations = useMemo(
    () => ({
      async printItem<Data extends object>(
        data: Data | Data[],
        mode?: string,
        customize?: Customize<Data>,
        customMode?: number,
        onPrinted?: () => void,
      ) {
        printItem(user, {records: Array.isArray(data) ? data : [data], mode, customize, customMode, onPrinted})
      },
      connectPrint: (device?: PrinterDevice, silent?: boolean) => void connectPrint(user, device, silent),
      closePrint: () => closePrint(user),
      getConnectItem: (silent?: boolean) => getConnectItem(user, silent),
    }),
    [user],
  )

  return {...operations, printType, loading, setLoading, getPrintType, getPrintPaperSpecification}
}
