import type {Ref} from 'react'
import {View, type ViewProps} from 'react-native'

export type ListeningViewProps = ViewProps & {ref?: Ref<View>; onChange: () => void}

/** Hears of each change of a field or switch in it: React hands the event up through any view. */
export const ListeningView = (view: ListeningViewProps) => <View {...view} />
