import {combine as combined} from 'zustand/middleware'
import {readingFields} from '../utilities/storeFields'

/** `combine` of zustand for the host's stores, which remote applications set as well. */
export const combine: typeof combined = (fields, create) => readingFields(combined(fields, create))
