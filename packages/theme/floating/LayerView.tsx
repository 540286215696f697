import type {Ref} from 'react'
import {View, type ViewProps} from 'react-native'

export type LayerViewProps = ViewProps & {ref?: Ref<View>; onChange?: () => void}

/**
 * Hears of each change of a field or switch in it: React hands the event up through any view. With `aria-hidden`, screen
 * readers pass it over, and in browsers keys and touches do, too.
 */
export const LayerView = (view: LayerViewProps) => <View collapsable={false} {...view} />
