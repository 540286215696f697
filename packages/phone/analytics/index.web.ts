/*
 * Keeps page statistics in the browser: the person in a phone record, opened pages in memory, both
 * readable through the `analytics` knob.
 */
import {offerKnob, phoneRecord} from '../simulator/index.web'
import type {Analytics} from './types'

const person = phoneRecord('analytics-person', '')
const opened: string[] = []
offerKnob('analytics', () => ({person: person.get(), pages: opened}))

const open = (name: string) => void opened.push(name)

export const AnalyticsUtil: Partial<Analytics> = {
  UMInit() {},
  profileSignInWithPUID: person.set,
  profileSignOff: () => person.set(''),
  onPageStart: open,
  onPageBegin: open,
  onPageEnd() {},
}
