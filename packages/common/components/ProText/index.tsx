import {Text, type TextProps} from 'react-native'

type ProTextProps = TextProps

/** The text that most of the kit draws with. While `disabled` it takes no press and looks the same. */
export function ProText({disabled, onPress, ...rest}: ProTextProps) {
  return <Text {...rest} onPress={disabled ? undefined : onPress} />
}
