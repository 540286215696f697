/*
 * Records the simulated location permission, which starts out as granted.
 */
import {phoneRecord} from '../simulator/index.web'

export type Permission = 'granted' | 'unasked' | 'refused'

export const permission = phoneRecord<Permission>('location-permission', 'granted')
