import type {Section} from './types'

export const media = (_origin: string): Section => ({title: '图片与文件', samples: []})
