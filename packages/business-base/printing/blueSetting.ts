import {setters} from '@tamo/core/stores'
import type {PrinterDevice} from '@tamo/phone/printer/types'
import {offerKnob} from '@tamo/phone/simulator'
import {create} from 'zustand'
import {combine} from 'zustand/middleware'

const fields = {connectItem: {} as Partial<PrinterDevice>, isPrint: false}

/** The label printer that is set up. It belongs to the phone, so it outlives a sign-out. */
export const blueSetting = create(combine(fields, set => setters(fields, set)))

offerKnob('setUpPrinter', (connectItem: PrinterDevice) => blueSetting.setState({connectItem, isPrint: true}))
