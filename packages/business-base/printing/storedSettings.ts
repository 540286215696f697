import {jsonStorage} from '@tamo/core/storage'
import type {PrinterDevice} from '@tamo/phone/printer/types'
import {blueSetting} from './blueSetting'

const stored = <T extends boolean | number | Record<string, PrinterDevice>>(key: string) => ({
  get: () => jsonStorage.getItem<T>(key),
  set: (value: T) => jsonStorage.setItem(key, value),
  remove: () => jsonStorage.removeItem(key),
})

export const storedSettings = {
  /** The last printer of each family. */
  printers: stored<Record<string, PrinterDevice>>('blueConnect'),
  family: stored<number>('printItem'),
  isPrint: stored<boolean>('isPrint'),
  paper: stored<number>('printPaperSpecification'),
}

export async function getPrintType() {
  const [printType, isPrint] = await Promise.all([storedSettings.family.get(), storedSettings.isPrint.get()])
  if (printType) blueSetting.setState({printType})
  if (typeof isPrint === 'boolean') blueSetting.setState({isPrint})
}

export async function getPrintPaperSpecification() {
  const paper = Number(await storedSettings.paper.get())
  if (paper) blueSetting.setState({printPaperSpecification: paper})
}
