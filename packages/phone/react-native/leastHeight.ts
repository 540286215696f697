import type {DimensionValue, ViewProps} from 'react-native'

/**
 * What the frame of a field gets for the least height of its text: none here. Where all that may give way in a low sheet
 * are at theirs, a phone divides by what rounding leaves, and lays what follows far out of sight.
 */
export const leastHeight = (_ofText?: DimensionValue): ViewProps => ({})
