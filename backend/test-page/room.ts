import type {Section} from './types'

export const room = (_origin: string): Section => ({title: '讨论群', samples: []})
