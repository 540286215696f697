import {coverWords} from '@tamo/tamo/text'
import {colors, fonts} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native'
import {TextField, type TextFieldProps} from '../TextField'

type ContentProps = Partial<Omit<TextFieldProps, 'textColor'>> & {
  label?: string | null
  /** In the place of the input. */
  comp?: ReactNode
  unit?: string | null
  unitStyles?: StyleProp<TextStyle>
  /** Stands at the right end. */
  unitComp?: ReactNode
  contentStyle?: StyleProp<ViewStyle>
  /** There is one kind of input, whatever this says. */
  isNewInput?: boolean
}

/** What the three rows have in common. All that a row doesn't know goes to its input. */
export type RowProps = ContentProps & {
  /** Draws the red mark. */
  require?: boolean
  labelStyles?: StyleProp<TextStyle>
  hidden?: boolean
  containerStyles?: StyleProp<ViewStyle>
}

type LabelProps = {
  text?: string | null
  marked?: boolean
  numberOfLines?: number
  style?: StyleProp<TextStyle>
  boxStyle?: StyleProp<ViewStyle>
  before?: ReactNode
  after?: ReactNode
}

/** The mark hangs into the margin, so that labels with and without it start alike. */
export function Label({text, marked, numberOfLines, style, boxStyle, before, after}: LabelProps) {
  if (!text) return null
  return (
    <View style={[styles.labelBox, boxStyle]}>
      {marked ? (
        <Text aria-hidden style={styles.mark}>
          *
        </Text>
      ) : null}
      {before}
      <Text numberOfLines={numberOfLines} style={[styles.label, style]}>
        {text}
      </Text>
      {after}
    </View>
  )
}

/** The input, or the caller's control, and what follows it on the line. */
export function Content({
  name = '',
  label,
  comp,
  unit,
  unitStyles,
  unitComp,
  contentStyle,
  isNewInput: _,
  ...input
}: ContentProps & Pick<TextFieldProps, 'textColor'>) {
  // A count of 0, or `canEdit && <Switch />`, is no missing control. A named row keeps its input.
  const isOff = !name && (comp === false || comp === 0)
  return (
    <>
      <View style={[styles.content, contentStyle]}>
        {comp || isOff ? (
          coverWords(comp)
        ) : (
          <TextField name={name} accessibilityLabel={label ?? undefined} {...input} />
        )}
      </View>
      {unit ? <Text style={[styles.unit, unitStyles]}>{unit}</Text> : null}
      {coverWords(unitComp)}
    </>
  )
}

const styles = StyleSheet.create({
  labelBox: {flexDirection: 'row', alignItems: 'center'},
  mark: {position: 'absolute', left: -10, color: colors.danger, fontSize: fonts.size15},
  label: {color: colors.black, fontSize: fonts.size15},
  content: {flex: 1, minWidth: 0},
  unit: {marginLeft: 6, color: colors.black, fontSize: fonts.size15},
})
