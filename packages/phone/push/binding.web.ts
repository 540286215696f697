/*
 * Keeps the account and the aliases bound in the simulated push service.
 */
import {phoneRecord} from '../simulator/index.web'

export const binding = phoneRecord('push', {account: '', aliases: [] as string[]})
