import {useStore} from 'zustand'
import {alertId, floatingStore} from './store'

/** Whether an alert waits for the person's answer. */
export const useIsAsked = () => useStore(floatingStore, ({entries}) => entries.some(({id}) => id === alertId))
