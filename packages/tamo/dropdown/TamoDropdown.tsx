/*
 * Sets dropdowns side by side and fits the list dropdown, which deals in arrays, to their values.
 * Item and Multiple get the current value and a setter from useGivenOrOwn, hand the value down as
 * a list and give what comes back to the setter. The text trigger only shares the look; pressing
 * and the open state are the caller's.
 */
import {normalize} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {Pressable, StyleSheet, View, type ViewProps} from 'react-native'
import {useGivenOrOwn, type ValueProps} from '../held'
import {DropdownPopup} from './DropdownPopup'
import {triggerBox} from './TamoBaseDropdownList'
import {TamoDropdownList, type TamoDropdownListProps} from './TamoDropdownList'
import {TamoDropdownListButton, type TamoDropdownListButtonProps} from './TamoDropdownListButton'

/** A bar of dropdowns, which share its width. */
export const TamoDropdown = ({style, ...view}: ViewProps) => <View {...view} style={[styles.bar, style]} />
TamoDropdown.displayName = 'TamoDropdown'
// Function declarations are hoisted, so they can be attached before they are written; `styles` is
// not, and is read only while drawing.
TamoDropdown.Item = Item
TamoDropdown.Multiple = Multiple
TamoDropdown.Popup = DropdownPopup
TamoDropdown.Text = DropdownText

type ListProps<Option, Params> = Omit<
  TamoDropdownListProps<unknown, Option, Params>,
  keyof ValueProps<unknown> | 'isMultiSelect' | 'isFormItem' | 'namesZero' | 'horizontal'
>

/** One choice, given and reported as it is, not in a list. */
function Item<Value, Option extends object, Params>({style, ...props}: ListProps<Option, Params> & ValueProps<Value>) {
  // Only undefined means no choice: null becomes [null], and 0 becomes [0], which namesZero lets
  // the trigger name. A pick arrives as a list of one, [2], and is reported as 2.
  const [chosen, change] = useGivenOrOwn(props)
  return (
    <TamoDropdownList<Value, Option, Params>
      {...props}
      namesZero
      style={[styles.item, style]}
      defaultValue={undefined}
      value={chosen === undefined ? [] : [chosen as Value]}
      onChange={([picked]) => change(picked)}
    />
  )
}

function Multiple<Value, Option extends object, Params>({
  style,
  ...props
}: ListProps<Option, Params> & ValueProps<Value[]>) {
  // defaultValue is cleared after the spread, so that the ticks start from `chosen` alone.
  const [chosen, change] = useGivenOrOwn(props)
  return (
    <TamoDropdownList
      {...props}
      defaultValue={undefined}
      isMultiSelect
      style={[styles.item, style]}
      value={chosen}
      onChange={change}
    />
  )
}

type DropdownTextProps = TamoDropdownListButtonProps & {title?: ReactNode; disabled?: boolean; onPress?: () => void}

/** A trigger in the bar, for a panel that the caller opens itself. */
function DropdownText({title, disabled, onPress, children = title, ...button}: DropdownTextProps) {
  // Without children and title, the button falls back to its own text.
  return (
    <Pressable
      role="button"
      aria-expanded={button.visible}
      disabled={disabled}
      onPress={onPress}
      style={[triggerBox, styles.item, disabled && styles.disabled]}
    >
      <TamoDropdownListButton {...button}>{children}</TamoDropdownListButton>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', backgroundColor: '#fff'},
  item: {flex: 1, justifyContent: 'center', paddingHorizontal: normalize(4)},
  disabled: {opacity: 0.4},
})
