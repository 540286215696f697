import {links} from '../links'
import type {Dialler} from './types'

// Without asking first: Android answers that only for schemes which the native project lists.
export const dialler: Dialler = {dial: number => links.open(`tel:${number.trim().replaceAll('#', '%23')}`)}
