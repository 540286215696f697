import {emit, on} from '../events'
import {offerKnob} from '../simulator/index.web'
import type {OnNativeMessage} from './types'

offerKnob('raiseNativeEvent', (fields: object) => emit('NATIVETORNONNOFIFICATION', fields))

export const onNativeMessage: OnNativeMessage = listener => on('NATIVETORNONNOFIFICATION', listener)
