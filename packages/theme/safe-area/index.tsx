import {type StyleProp, View, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** As tall as the strip that the phone keeps for itself at the bottom. */
export function SafeAreaBottomView({style}: {style?: StyleProp<ViewStyle>}) {
  const {bottom} = useSafeAreaInsets()
  return <View style={[{height: bottom}, style]} />
}
