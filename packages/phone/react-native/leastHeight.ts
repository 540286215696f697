import type {DimensionValue, ViewProps} from 'react-native'

/**
 * For the frame of a field whose text can't be lower. It has no least height here: where all that may give way in a low
 * sheet are at theirs, a phone divides by what rounding leaves, and lays what follows far out of sight.
 */
export const leastHeight = (_text?: DimensionValue): ViewProps => ({})
