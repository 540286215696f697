import '@tamo/phone/events/listeners'
import {applicationEvents} from '@tamo/phone/events/applicationEvents'

// Read first of all: stores and components put themselves into these when they are loaded.
globalThis.__TAMO_STORES__ ??= {}
globalThis.__TAMO_COMPONENT__ ??= {}
globalThis.__TAMO__ ??= {event: applicationEvents()}
