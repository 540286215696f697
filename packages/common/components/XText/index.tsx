/*
 * Turns flags such as `bold` or `size16` into text styles. A table maps each flag to its style and
 * also yields the type of the props, so a new entry there is all a new flag needs. On each render
 * the flags are taken out of the props, and the styles found are laid between the base style and
 * the caller's own `style`, which has the last word.
 */
import {colors, fonts, semiBoldWeight} from '@tamo/theme/constants'
import {StyleSheet, Text, type TextProps, type TextStyle} from 'react-native'

// Of two flags of one kind the later one here wins, whatever the order in which a caller writes them.
const looks = {
  size10: {fontSize: fonts.size10},
  size11: {fontSize: fonts.size11},
  size12: {fontSize: fonts.size12},
  size13: {fontSize: fonts.size13},
  // 14, not 15: screens were laid out with it.
  size15: {fontSize: fonts.size14},
  size16: {fontSize: fonts.size16},
  size18: {fontSize: fonts.size18},
  size20: {fontSize: fonts.size20},
  size45: {fontSize: fonts.size45},
  primary: {color: colors.primary},
  danger: {color: colors.danger},
  warning: {color: colors.warning},
  orange: {color: colors.orange},
  black: {color: colors.black},
  font999: {color: colors.font999},
  font777: {color: colors.font777},
  fontbb: {color: colors.fontbb},
  fontd8: {color: colors.fontd8},
  fontCE: {color: colors.fontCE},
  fontC4: {color: colors.fontC4},
  font888: {color: colors.font888},
  textGrey: {color: colors.textGrey},
  white: {color: 'white'},
  red: {color: 'red'},
  blue: {color: '#1C6AFF'},
  regular: {fontWeight: '400'},
  medium: {fontWeight: '500'},
  semiBold: {fontWeight: semiBoldWeight},
  bold: {fontWeight: '700'},
} as const satisfies Record<string, TextStyle>

type Flag = keyof typeof looks
/**
 * Keys come in the order they are written in `looks`, so moving a line there changes which flag
 * wins.
 */
const flags = Object.keys(looks) as Flag[]

export type XTextProps = TextProps & {[flag in Flag]?: unknown}

/** The kit's text: its look is switched on by flags. */
export function XText({style, children = '', ...rest}: XTextProps) {
  const chosen: TextStyle[] = []
  for (const flag of flags) {
    // Any truthy value switches a flag on, hence `unknown` in the props.
    if (rest[flag]) chosen.push(looks[flag])
    // Flags that are off go too, so that none reaches `Text`. `rest` is a fresh object, so the
    // caller's props stay as they are.
    delete rest[flag]
  }
  return (
    <Text {...rest} style={StyleSheet.flatten([styles.text, chosen, style])}>
      {children}
    </Text>
  )
}
XText.isText = true

const styles = StyleSheet.create({
  text: {
    fontSize: fonts.size14,
    color: colors.font333,
    fontFamily: 'PingFangSC-Regular',
    fontWeight: 'normal',
    fontStyle: 'normal',
  },
})
