import {BuildConfig} from '@tamo/core/settings'

/** The first segment of every object's name. */
export const folder = BuildConfig.ENV === 'PROD' ? 'prod' : 'test'
