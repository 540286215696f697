import {deviceFacts} from '@tamo/phone/device'

const MAKERS = ['honeywell', 'urovo', 'dongji', 'sunmi', 'hikvision', 'zebra', 'datalogic', 'newland']

/** Whether the app runs on a handheld scanner. */
export async function isPDADevice() {
  const {brand} = deviceFacts
  console.log('device brand', brand)
  return MAKERS.some(maker => brand.toLowerCase().includes(maker))
}
