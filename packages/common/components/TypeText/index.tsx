/*
 * Sets its children on a single line in a bordered frame, both in the danger colour. The caller's
 * styles come last and so override the defaults.
 */
import {colors} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {ProText} from '../ProText'

type TypeTextProps = {children?: ReactNode; containerStyle?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle>}

/** A small red label after a line of text. */
export function TypeText({children, containerStyle, textStyle}: TypeTextProps) {
  return (
    <View style={[styles.frame, containerStyle]}>
      <ProText style={[styles.text, textStyle]} numberOfLines={1}>
        {children}
      </ProText>
    </View>
  )
}
TypeText.displayName = 'TypeText'

/**
 * React Native counts the border into the height, which leaves 16 - 2 = 14 for the text of size
 * 10.
 */
const styles = StyleSheet.create({
  frame: {
    maxWidth: '100%',
    height: 16,
    marginLeft: 6,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.danger,
    borderRadius: 3,
  },
  text: {color: colors.danger, fontSize: 10},
})
