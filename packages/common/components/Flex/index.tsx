/*
 * A View with flex 1 by default; a flex in style wins.
 */
import {View, type ViewProps} from 'react-native'

export type FlexProps = ViewProps & {flex?: number}

export function Flex({flex, style, ...view}: FlexProps) {
  return <View {...view} style={[{flex: flex ?? 1}, style]} />
}
Flex.displayName = 'Flex'
