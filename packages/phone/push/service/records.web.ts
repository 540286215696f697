import {phoneRecord} from '../../simulator/index.web'

/** The ways by which an opened notification reaches the app. */
export type Source = 'vendorCallback' | 'vendorEvent' | 'initial' | 'service' | 'last'

/** Opened notifications that the app has yet to take, each as the JSON text of its payload. */
export const waiting = phoneRecord<Partial<Record<Source, string>>>('push-waiting', {})

export const keepNotice = (source: Source, text?: string) => waiting.set({...waiting.get(), [source]: text})

/** A start that is "held" ends when this changes. */
export const starting = phoneRecord<'succeeds' | 'held' | 'fails'>('push-start', 'succeeds')
