import {setters} from '@tamo/core/stores'
import {create} from 'zustand'
import {combine} from 'zustand/middleware'
import type {FoundDevice} from './devices'

const fields = {scanItem: {} as Partial<FoundDevice>, isScan: true}

/** The chosen device stays connected whoever is signed in, so the store outlives a sign-out. */
const deviceStore = () => create(combine(fields, set => setters(fields, set)))

export type DeviceStore = ReturnType<typeof deviceStore>

export const useBluetoothScaleStore = deviceStore()
export const useBluetoothScannerStore = deviceStore()
