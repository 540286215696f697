import {links} from '../links'
import type {MapApps} from './types'

// Without asking first: a phone answers that only for schemes which the native project lists.
export const mapApps: MapApps = {open: links.open}
