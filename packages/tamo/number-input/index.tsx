/*
 * A number field between a minus and a plus button, built on `TextField`. Typed text goes through
 * `type`, which keeps it as the draft and reports the number it stands for; the buttons go through
 * `step`, which drops the draft; leaving the field runs `settle`, which applies the bounds. All
 * three reach the owner by `report`. `type` and `step` also note draft and number for `latest`,
 * from which `step` and `settle` read.
 */
import {colors, normalize, TOKEN} from '@tamo/theme/foundation'
import {type ReactNode, useState} from 'react'
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useTyped} from '../held'
import {TamoIconfont, TamoIconfontNew} from '../iconfont'
import {TextField, type TextFieldProps} from '../input'
import {isNumber, stepDown, stepUp, typedWithin, within} from './steps'
import {useLateNumber} from './useLateNumber'

type TamoNumberInputProProps = Omit<TextFieldProps, 'value' | 'onChange' | 'style'> & {
  value?: number | null
  /** Nothing when the field was emptied. */
  onChange?: (next?: number) => void
  min?: number | null
  max?: number | null
  size?: 's' | 'm' | 'l'
  width?: number
  backgroundColor?: string
  /** Draws the lines between the buttons and the field. */
  bordered?: boolean
  style?: StyleProp<ViewStyle>
}

export function TamoNumberInputPro({
  value,
  onChange,
  min,
  max,
  size = 'm',
  width = 100,
  backgroundColor = '#fff',
  bordered = true,
  prefix,
  suffix,
  style,
  onBlur,
  ...field
}: TamoNumberInputProProps) {
  const {number, note} = useLateNumber(value ?? undefined)
  // What is being typed. It shows only while it reads as that number: "1." as 1, "-" and "" as 0 or none.
  const [draft, setDraft] = useState<string>()
  const [latest, noteTyped] = useTyped({draft, number})
  // An unknown `size` falls back to that of `m`, 28 before scaling.
  const side = normalize(sides[size] ?? sides.m)
  const bounds = {min, max}
  // With `1.` typed and 1 held the draft shows; if the owner answers 5 instead, they differ and
  // the field shows 5. The test for a digit comes first because `Number('')` is 0 and
  // `Number('-')` is NaN.
  const isTyped = draft !== undefined && (/\d/.test(draft) ? Number(draft) === number : !number)

  const report = (next?: number, typed = true) => {
    note(next, typed)
    onChange?.(next)
  }
  // The draft goes, so the field shows the new number itself and not leftover text such as `1.`.
  const step = (stepped: typeof stepUp) => {
    const next = stepped(latest.current.number, bounds)
    setDraft(undefined)
    noteTyped({draft: undefined, number: next})
    report(next, false)
  }
  const type = (typed: string) => {
    // A minus would put the least in the place of the whole figure.
    const text = isNumber(min) && min >= 0 ? typed.replace(/^-+/, '') : typed
    // Text such as `1a` or `1.2.3` is refused whole: neither draft nor number changes.
    if (!/^-?\d*\.?\d*$/.test(text)) return
    const next = /\d/.test(text) ? typedWithin(Number(text), bounds) : undefined
    setDraft(text)
    noteTyped({draft: text, number: next})
    // Without a digit there is no number. A `-` typed into an empty field isn't reported, but one
    // that replaces a 5 is, as nothing, and so is an emptied field.
    if (next !== undefined || !text || isNumber(number)) report(next)
  }
  const settle: TextFieldProps['onBlur'] = event => {
    const {draft, number} = latest.current
    setDraft(undefined)
    // A field nobody typed in has no draft and is left alone, so an owner's number beyond the
    // bounds survives a mere visit.
    if (draft && isNumber(number) && within(number, bounds) !== number) report(within(number, bounds))
    onBlur?.(event)
  }

  const button = {side, backgroundColor}
  // An empty field or a missing `min` leaves the button active.
  const minus = (
    <StepButton
      {...button}
      label="减少"
      disabled={isNumber(number) && isNumber(min) && number <= min}
      onPress={() => step(stepDown)}
      style={[styles.minus, bordered && styles.minusLine]}
      icon={color => <TamoIconfontNew name="jian" size={12} color={color} />}
    />
  )
  const plus = (
    <StepButton
      {...button}
      label="增加"
      disabled={isNumber(number) && isNumber(max) && number >= max}
      onPress={() => step(stepUp)}
      style={[styles.plus, bordered && styles.plusLine]}
      icon={color => <TamoIconfont name="jia" size={12} color={color} />}
    />
  )
  // `{...field}` stands before value and handlers, so a caller may change the keyboard but not
  // replace these. Only an undefined `prefix` or `suffix` gets the button; `null` takes it away.
  return (
    <View style={[styles.row, {width}, style]}>
      <TextField
        keyboardType="numeric"
        allowFontScaling={false}
        selectTextOnFocus
        {...field}
        value={isTyped ? draft : isNumber(number) ? String(number) : ''}
        onChange={type}
        onBlur={settle}
        style={[styles.field, {height: side, backgroundColor}]}
        prefix={prefix === undefined ? minus : prefix}
        suffix={suffix === undefined ? plus : suffix}
      />
    </View>
  )
}

type StepButtonProps = {
  label: string
  side: number
  backgroundColor: string
  disabled: boolean
  onPress: () => void
  style: StyleProp<ViewStyle>
  icon: (color: string) => ReactNode
}

const StepButton = ({label, side, backgroundColor, disabled, onPress, style, icon}: StepButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
    style={({pressed}) => [
      styles.button,
      {width: side, height: side, backgroundColor},
      style,
      pressed && styles.pressed,
    ]}
  >
    {icon(disabled ? colors.placeholderGrey : '#000')}
  </Pressable>
)

const sides = {s: 24, m: 28, l: 32}
const line = '#DCDFEA'

/**
 * `marginRight: 0` undoes the gap that `TextField` leaves after its input, so the field touches
 * the plus button.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  field: {marginRight: 0, textAlign: 'center', fontSize: TOKEN.font_size_4, color: colors.font333},
  button: {alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  minus: {borderTopLeftRadius: TOKEN.border_radius_s, borderBottomLeftRadius: TOKEN.border_radius_s},
  minusLine: {borderRightWidth: 1, borderRightColor: line},
  plus: {borderTopRightRadius: TOKEN.border_radius_s, borderBottomRightRadius: TOKEN.border_radius_s},
  plusLine: {borderLeftWidth: 1, borderLeftColor: line},
})
