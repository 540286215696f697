/*
 * Builds a section with one button, which sends `scanCode` without data.
 */
import type {Section} from './types'

export const scanner = (): Section => ({title: '扫码', samples: [['scanCode']]})
