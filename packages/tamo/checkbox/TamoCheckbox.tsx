/*
 * Provides a check box with a caption, and a group that makes a list of values out of such boxes.
 * The box works out one press handler and hands it to the pressable, the icon and any bare words
 * beside it, so they all tick alike. The group holds the list and gives each box its value, so a
 * press travels from the box to the group, which toggles that option in the list.
 */
import {toggled} from '@tamo/core/choices'
import {CheckPress} from '@tamo/theme/check-press'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {TOKEN} from '@tamo/theme/foundation'
import {isValidElement, type ReactNode, use} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewProps, type ViewStyle} from 'react-native'
import {FieldName} from '../field-name'
import {useGivenOrOwn, type ValueProps} from '../held'
import {coverStringAndNodeToNode, coverWords, TamoText, useIsLine} from '../text'
import {type CheckIcon, handleRenderIcon} from './handleRenderIcon'
import {Square} from './Square'

type TamoCheckboxProps = ViewProps &
  ValueProps<boolean> & {
    /** Any other than "round" is a square in `activeColor`. */
    type?: 'round' | (string & {})
    activeColor?: string
    gap?: number
    size?: number
    disabled?: boolean
    /** Ticks like the box. A text as the child does too; other children keep their presses to themselves. */
    label?: ReactNode
    labelTextStyle?: StyleProp<TextStyle>
    iconStyle?: StyleProp<ViewStyle>
    /**
     * Takes the place of the icon that `type` would choose. It receives the press handler as well,
     * for icons that take touches themselves.
     */
    renderIcon?: (icon: CheckIcon) => ReactNode
  }

export function TamoCheckbox({
  type = 'round',
  activeColor = TOKEN.primary_10,
  gap = 10,
  size = 20,
  value,
  defaultValue,
  onChange,
  disabled,
  label,
  labelTextStyle,
  iconStyle,
  renderIcon = type === 'round' ? handleRenderIcon : squareIcon,
  accessibilityLabel,
  style,
  children,
  ...view
}: TamoCheckboxProps) {
  const [checked, change] = useGivenOrOwn({value, defaultValue, onChange})
  const active = Boolean(checked)
  // Without a handler the icon and the words beside the box are dead too, not just the pressable.
  const onPress = disabled ? undefined : () => change(!active)
  // A fragment may hold links or fields, whose taps aren't the box's.
  const isLine = useIsLine(children) && label == null && !isValidElement(children)
  // A label wins over the children. With the label "已阅读" and two links as children, the label
  // ticks and the links are drawn outside the pressable. With plain words and no label, the words
  // become the caption and aren't drawn a second time.
  const caption = label ?? (isLine ? children : null)
  // Names the box for screen readers when it has neither a caption nor a label of its own.
  const fieldName = use(FieldName)
  return (
    <View {...view} style={[styles.row, {gap}, style]}>
      <CheckPress
        checked={active}
        disabled={disabled}
        accessibilityLabel={accessibilityLabel ?? (caption === null ? fieldName : undefined)}
        onPress={onPress}
        style={[styles.row, {gap}, caption !== null && styles.shrinking, disabled && styles.disabled]}
      >
        {renderIcon({active, size, activeColor, disabled, style: iconStyle, onPress})}
        {coverStringAndNodeToNode(caption, [styles.label, labelTextStyle])}
      </CheckPress>
      {isLine ? null : coverWords(children, <TamoText style={[styles.label, labelTextStyle]} onPress={onPress} />)}
    </View>
  )
}
TamoCheckbox.displayName = 'TamoCheckbox'
// Possible above the group's declaration because function declarations are hoisted.
TamoCheckbox.Group = TamoCheckboxGroup

/**
 * A constant, so it can't be read before this line has run. The default of `renderIcon` is
 * evaluated at render time, when it exists.
 */
const squareIcon = ({active, size, activeColor = TOKEN.primary_10, disabled, style}: CheckIcon) => (
  <Square checked={active} size={size} activeColor={activeColor} disabled={disabled} style={style} />
)

/**
 * An option takes the props of a box, except that its value is what the list will hold, and the
 * ticked state belongs to the group.
 */
type Option<Value> = Omit<TamoCheckboxProps, keyof ValueProps<boolean>> & {value: Value}

type TamoCheckboxGroupProps<Value> = ViewProps &
  ValueProps<Value[]> & {
    options: GivenList<Option<Value>>
    activeColor?: string
    direction?: 'vertical' | 'horizontal'
    disabled?: boolean
  }

/** Its value lists the ticked options in the order in which they were ticked. */
export function TamoCheckboxGroup<Value extends string | number | boolean>({
  options,
  activeColor,
  value,
  defaultValue,
  onChange,
  direction = 'vertical',
  disabled,
  style,
  ...view
}: TamoCheckboxGroupProps<Value>) {
  // The boolean that a box reports is ignored, and the option is toggled in the held list: from
  // [2], a press on 0 gives [2, 0], and one on 2 then gives [0]. Keys are made with JSON so that 1
  // and "1" stay apart, which also means that values must be unique. Props after the spread can't
  // be overridden by an option.
  const [chosen, change] = useGivenOrOwn({value, defaultValue, onChange})
  return (
    <View role="group" {...view} style={[styles.group, direction === 'horizontal' && styles.across, style]}>
      {entriesIn(options).map(option => (
        <TamoCheckbox
          key={JSON.stringify(option.value)}
          activeColor={activeColor}
          {...option}
          style={[styles.option, option.style]}
          disabled={disabled || option.disabled}
          renderIcon={handleRenderIcon}
          value={(chosen || []).includes(option.value)}
          onChange={() => change(held => toggled(held, option.value))}
        />
      ))}
    </View>
  )
}
TamoCheckboxGroup.displayName = 'TamoCheckboxGroup'

/**
 * `shrinking` is set only with a caption, so that long words wrap within the row.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  shrinking: {flexShrink: 1},
  disabled: {opacity: 0.4},
  label: {flexShrink: 1, fontSize: 15},
  group: {gap: 12},
  across: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 20},
  option: {maxWidth: '100%'},
})
