import {offerKnob, phoneRecord} from '../simulator/index.web'
import type {PermissionState} from './types'

/** What a person allows or refuses as a whole; the system has several permissions for most. */
export type Topic = 'camera' | 'album' | 'microphone' | 'location' | 'background' | 'bluetooth' | 'notices'

export const apiLevel = phoneRecord('api-level', 34)

const states = phoneRecord<Partial<Record<Topic, PermissionState>>>('permissions', {})

export const stateOf = (topic: Topic) => states.get()[topic] ?? 'granted'

export const setPermission = (topic: Topic, state: PermissionState) => states.set({...states.get(), [topic]: state})

offerKnob('setApiLevel', apiLevel.set)
offerKnob('setPermission', setPermission)
