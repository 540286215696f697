import {entriesIn} from '@tamo/theme/entries'
import {textIn} from '../utilities/fromOutside'
import {type Readers, readFields} from '../utilities/storeFields'
import type {UserProfile} from './types'

const list = (value: unknown) => (Array.isArray(value) ? entriesIn(value) : [])

const readers: Readers = {tel: textIn, name: textIn, authorities: list, query_stores: list, org_ids: list}

/** A profile as it comes from a service, a remote application or the phone's store; all else in it stays as it is. */
export const readProfile = (profile: unknown): UserProfile =>
  profile && typeof profile === 'object' ? readFields(profile, readers) : {}
