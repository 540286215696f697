import {View, type ViewProps} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** White ground under the content, as high as the phone's bottom edge needs it. */
export function SafeBottom(view: ViewProps) {
  const {bottom} = useSafeAreaInsets()
  return <View {...view} style={{height: bottom, backgroundColor: '#fff'}} />
}
