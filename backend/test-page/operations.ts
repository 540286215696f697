import type {Section} from './types'

export const operations = (_origin: string): Section => ({title: '页面操作', samples: []})
