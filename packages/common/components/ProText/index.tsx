import {type StyleProp, Text, type TextProps, type TextStyle} from 'react-native'

type ProTextProps = TextProps & {disabledStyle?: StyleProp<TextStyle>}

/** The text that most of the kit draws with. While `disabled` it takes no press; only `disabledStyle` changes its look. */
export function ProText({disabled, disabledStyle, style, onPress, ...rest}: ProTextProps) {
  return <Text {...rest} style={[style, disabled && disabledStyle]} onPress={disabled ? undefined : onPress} />
}
ProText.isText = true
