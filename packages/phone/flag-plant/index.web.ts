/*
 * Plays the native site map in the browser: one knob emits a follow-up event, and the other reads
 * the records that goBack has collected.
 */
import {emit} from '../events'
import {offerKnob} from '../simulator/index.web'
import type {FlagPlantModule} from './types'

const handedBack: {action: string; record: object}[] = []

offerKnob('askFollowUp', (data?: unknown) => emit('BUSINESS_DISTRICT_FOLLOW_RECORD', {data}))
offerKnob('followUpsHandedBack', () => handedBack)

export const FlagPlantManager: FlagPlantModule | undefined = {
  goBack: (action, record) => void handedBack.push({action, record}),
}
