import {View, type ViewProps} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** Leaves the strip that the phone keeps for itself at the bottom free, under its children if it has any. */
export function SafeAreaBottomView({style, children}: Pick<ViewProps, 'style' | 'children'>) {
  const {bottom} = useSafeAreaInsets()
  return <View style={[{paddingBottom: bottom}, style]}>{children}</View>
}
