/*
 * Joins a number field and a unit menu, and keeps the typed text and chosen unit locally while the
 * owner's props can replace either. Editing one part reports both, the quantity as text.
 */
import {IconFont} from '@tamo/common/assets/icons'
import {XInputNumber, type XInputNumberProps} from '@tamo/common/components/XInputNumber'
import {XPopover} from '@tamo/common/components/XPopover'
import {XText} from '@tamo/common/components/XText'
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {type ReactNode, useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'

type XFChangeUnitProps = {
  value?: string | number | null
  /** One of `units`. */
  unit?: string | null
  units?: GivenList<string>
  valueReadonly?: boolean
  unitReadonly?: boolean
  /** The unit is absent as long as there is none. */
  onChange?: (text: string, unit: string) => void
  /** In the place of the unit. */
  suffix?: ReactNode
  rule?: XInputNumberProps['rule']
}

/**
 * Every form of zero becomes an empty text, so 0 and '0.000' leave room for the placeholder, while
 * '1.50' stays as it is.
 */
const textOf = (value: XFChangeUnitProps['value']) => (Number(value) === 0 ? '' : String(value))

/** A quantity and its unit. */
export function XFChangeUnit({
  value,
  unit: givenUnit,
  units: given,
  valueReadonly,
  unitReadonly,
  onChange,
  suffix,
  rule = 'positiveNumberWithDecimal3',
}: XFChangeUnitProps) {
  const units = entriesIn(given)
  const [text, setText] = useState(() => textOf(value ?? ''))
  const [unit, setUnit] = useState(givenUnit)
  useEffect(() => setUnit(givenUnit), [givenUnit])

  // An owner that keeps numbers answers "0." with 0: that must not take the text away from who goes on typing.
  const reported = useRef<string>(undefined)
  // Compares as numbers what was last typed with what the owner now passes. '1.50' answered with
  // 1.5 is an echo and stays, while any other number is a correction and replaces the text.
  useEffect(() => {
    if (reported.current === undefined || Number(reported.current) !== Number(value ?? '')) setText(textOf(value ?? ''))
  }, [value])
  // Runs after every render and must stay below the effect that reads the ref, since effects run
  // in the order of their declaration. If the ref were kept, a typed '0' would still equal a later
  // reset to undefined, and the text would not be emptied.
  useEffect(() => {
    reported.current = undefined
  })

  // The ref is set before `onChange`, so it is in place when the owner's answer renders.
  function type(next: string) {
    setText(next)
    reported.current = next
    onChange?.(next, (unit ?? undefined) as string)
  }
  function choose(next: string) {
    setUnit(next)
    onChange?.(text, next)
  }

  const select = (
    <XPopover
      accessibilityLabel={`单位 ${unit ?? ''}`}
      btnViewStyle={styles.select}
      btn={
        <>
          <XText numberOfLines={1} primary={unit} font999={!unit} style={styles.shrinking}>
            {unit || '选择单位'}
          </XText>
          <IconFont name="dropdown" size={12} color={colors.font999} />
        </>
      }
      field={units.map(text => ({text, onPress: () => choose(text)}))}
    />
  )

  // For a read-only zero `text` is empty, so `value` itself is shown. On the right a suffix goes
  // before a read-only unit, and that before the menu, which needs at least one unit.
  return (
    <View style={styles.row}>
      {valueReadonly ? (
        <XText style={styles.shrinking}>{text || value}</XText>
      ) : (
        <View style={styles.input}>
          <XInputNumber
            allowFontScaling={false}
            value={text}
            rule={rule}
            placeholder="请输入"
            inputStyle={styles.text}
            onChange={type}
          />
        </View>
      )}
      {suffix ? asText(suffix) : unitReadonly ? asText(unit) : units.length ? select : null}
    </View>
  )
}

/**
 * React Native takes bare strings only inside a text element, so they are wrapped. Elements and
 * null are of type 'object' and pass through.
 */
const asText = (content: ReactNode) =>
  typeof content === 'object' ? content : <XText numberOfLines={1}>{content}</XText>

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8},
  shrinking: {flexShrink: 1},
  input: {width: 80},
  text: {textAlign: 'right'},
  select: {
    width: 'auto',
    maxWidth: 140,
    height: 40,
    marginRight: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
})
