import type {SizeOf, Transfer} from './types'

export type {TransferReply, TransferRequest} from './types'

export const transfer: Transfer = () => Promise.reject(new Error('no transfer'))
export const sizeOf: SizeOf = () => Promise.reject(new Error('no transfer'))
