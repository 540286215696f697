import {combine, publish, setters} from '@tamo/core/stores'
import {whichPhone} from '@tamo/phone/device'
import type {PrinterDevice} from '@tamo/phone/printer/types'
import {create} from '@tamo/theme/stores'
import {goodsLabel} from './goodsLabel'

const fields = {
  connectItem: {} as Partial<PrinterDevice>,
  /** The person has said that the remembered printer is off, and isn't asked again. */
  isPowerOff: false,
  /** The family: 0 汉印, 1 佳博, 2 芝柯, 3 新北洋. */
  printType: whichPhone() === 'ios' ? 1 : 0,
  /** 0 is 75*40, 1 is 70*40, 2 is 60*40. */
  printPaperSpecification: 0,
  isPrint: false,
}

/** The label printer that is set up. It belongs to the phone, so it outlives a sign-out. */
export const blueSetting = publish(
  'blueSetting',
  create(combine(fields, set => ({...setters(fields, set), customizeSetting: goodsLabel}))),
)
