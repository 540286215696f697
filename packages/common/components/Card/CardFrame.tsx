import type {GivenList} from '@tamo/theme/entries'
import {PressGround} from '@tamo/theme/press-ground'
import type {ReactNode} from 'react'
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {CheckBox} from '../CheckBox'
import type {InfoLineProps} from './InfoLine'

/** What `Card` and `CardNew` both take. */
export type ListCardProps = {
  title?: string | null
  content: GivenList<InfoLineProps>
  /** Holds for every line, whatever the line says itself. */
  oldTime?: boolean
  /** Of the card and of its check box. */
  onPress?: () => void
  showChecked?: boolean
  checked?: boolean
  /** Of the check box only. */
  disabled?: boolean
  containerStyle?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
}

type CardFrameProps = Pick<ListCardProps, 'title' | 'onPress' | 'showChecked' | 'checked' | 'disabled'> & {
  style?: StyleProp<ViewStyle>
  checkStyle: StyleProp<ViewStyle>
  children: ReactNode
}

/** The pressable row of a list card, with its check box. */
export function CardFrame({
  title,
  onPress,
  showChecked,
  checked,
  disabled,
  style,
  checkStyle,
  children,
}: CardFrameProps) {
  const press = onPress && (() => onPress())
  const Frame = (press ? PressGround : View) as typeof PressGround
  const box = <CheckBox checked={checked} disabled={disabled} onPress={press} accessibilityLabel={title ?? undefined} />
  return (
    // No button: it may hold buttons of its own.
    <Frame name={title} onPress={press} accessibilityRole={press && 'link'} style={[styles.row, style]}>
      {showChecked ? (
        <View style={[styles.check, checkStyle]}>
          {/* A disabled box would hand its press on to the card, which calls the same handler. */}
          {disabled ? (
            <Pressable accessible={false} tabIndex={-1}>
              {box}
            </Pressable>
          ) : (
            box
          )}
        </View>
      ) : null}
      {children}
    </Frame>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  check: {justifyContent: 'center', backgroundColor: '#fff'},
})
