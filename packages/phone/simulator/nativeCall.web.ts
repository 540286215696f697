import {phoneRecord} from './index.web'

/** The last call of a native module, for the simulator to show. */
export const lastNativeCall = phoneRecord<{name: string; record?: unknown} | null>('native-call', null)

export function noteNativeCall(name: string, record?: unknown) {
  const holdsToken = record instanceof Object && 'token' in record
  lastNativeCall.set({name, record: holdsToken ? {...record, token: '***'} : record})
}
