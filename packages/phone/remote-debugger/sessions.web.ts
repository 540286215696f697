import {phoneRecord} from '../simulator/index.web'

/** What support staff would see. */
export const openSessions = phoneRecord<{id: string; title: string}[]>('debugging-sessions', [])
