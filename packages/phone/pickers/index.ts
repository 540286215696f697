import type {Pickers} from './types'

export type {PickedDocument, PickedMedia, PickOptions} from './types'

export const pickers = {} as Pickers
