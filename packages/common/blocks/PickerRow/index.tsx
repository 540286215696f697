import {colors} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import type {UseControllerProps} from 'react-hook-form'
import {Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {ProText} from '../../components/ProText'
import {XIcon} from '../../components/XIcon'

/** What every picker that is bound to a form takes. */
export type BoundProps = {
  /** The field of the form around it. */
  name?: string
  rules?: UseControllerProps['rules']
  editable?: boolean
}

type PickerRowProps = {
  /** The value in words; empty while there is none. */
  text: string
  /** Shows only while there is no value. */
  invalid: boolean
  editable?: boolean
  placeholder?: string
  /** In the place of the placeholder when nothing can be picked. */
  nothing?: string
  /** Tells a screen reader what is picked here. */
  title?: string
  numberOfLines?: number
  onOpen: () => void
  /** Without it there is no clear mark. */
  onClear?: () => void
  clearGap?: number
  arrow?: ReactNode
  atEnd?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  disabledStyle?: StyleProp<TextStyle>
}

/** The row of every form field whose value is picked somewhere else. */
export function PickerRow({
  text,
  invalid,
  editable = true,
  placeholder,
  nothing = '无',
  title,
  numberOfLines = 2,
  onOpen,
  onClear,
  clearGap,
  arrow = <XIcon name="iconleft" size={16} color={colors.placeholderGrey} />,
  atEnd,
  style,
  textStyle,
  disabledStyle,
}: PickerRowProps) {
  const shown = text || (editable ? placeholder || '请选择' : nothing)
  const hint = {color: invalid ? colors.danger : editable ? colors.placeholderGrey : colors.textGrey}
  // Three areas side by side: a button may not hold another.
  return (
    <View style={[styles.row, style]}>
      <Pressable
        role="button"
        aria-label={title ? `${title}：${shown}` : undefined}
        aria-invalid={invalid}
        style={[styles.area, styles.value, atEnd && styles.atEnd]}
        disabled={!editable}
        onPress={onOpen}
      >
        <ProText
          numberOfLines={numberOfLines}
          style={[styles.text, text ? [textStyle, !editable && [styles.readOnly, disabledStyle]] : hint]}
        >
          {shown}
        </ProText>
      </Pressable>
      {text && editable && onClear ? (
        <XIcon name="empty" size={16} right={clearGap} style={[styles.area, styles.clear]} onPress={onClear} />
      ) : null}
      <Pressable aria-hidden tabIndex={-1} style={styles.area} disabled={!editable} onPress={onOpen}>
        {arrow}
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {width: '100%', height: 44, flexDirection: 'row'},
  area: {justifyContent: 'center'},
  value: {flex: 1, minWidth: 0, alignItems: 'flex-start'},
  atEnd: {alignItems: 'flex-end'},
  clear: {paddingHorizontal: 6},
  text: {maxWidth: '100%', color: colors.black, fontSize: 15, textAlign: 'left'},
  readOnly: {color: colors.textGrey},
})
