import {Switch} from '@tamo/common/components/Switch'
import {whichPhone} from '@tamo/phone/device'
import {StyleSheet} from 'react-native'
import {Item, type ItemProps} from './Item'

type SwitchItemProps = Pick<ItemProps, 'renderLabel' | 'marginTop'> & {
  label: string
  value: boolean
  onValueChange: (value: boolean) => void
}

/** A settings row with a switch. */
export function SwitchItem({value, onValueChange, ...item}: SwitchItemProps) {
  return (
    <Item
      {...item}
      boxStyle="miniBox"
      renderRightButton={
        <Switch accessibilityLabel={item.label} value={value} onValueChange={onValueChange} styles={styles.switch} />
      }
    />
  )
}

// An iPhone draws its switch at the top left of whatever room it gets.
const styles = StyleSheet.create({switch: {alignSelf: 'center', width: whichPhone() === 'ios' ? 'auto' : undefined}})
