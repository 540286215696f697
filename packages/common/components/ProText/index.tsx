import {colors} from '@tamo/theme/constants'
import {type StyleProp, Text, type TextProps, type TextStyle} from 'react-native'

export type ProTextProps = TextProps & {
  /** Greys the text and takes no press. */
  disabled?: boolean
  disabledStyle?: StyleProp<TextStyle>
}

/** The text that most of the kit draws with. */
export function ProText({disabled, disabledStyle, style, onPress, ...rest}: ProTextProps) {
  if (!disabled) return <Text {...rest} style={style} onPress={onPress} />
  return <Text {...rest} style={[style, {color: colors.textGrey}, disabledStyle]} />
}
