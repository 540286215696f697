/*
 * Keeps the simulated bar's look in a phone record; `firstLook` is what a read gives while nothing
 * is stored.
 */
import {phoneRecord} from '../simulator/index.web'
import type {StatusBarStyle} from './types'

export type Look = {style: StatusBarStyle; color: string; translucent: boolean; hidden: boolean}

export const firstLook: Look = {style: 'dark-content', color: 'transparent', translucent: false, hidden: false}

/** The bar as the simulator draws it. */
export const statusBarLook = phoneRecord('status-bar', firstLook)
