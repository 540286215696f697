import {afterInteractions} from '@tamo/phone/interactions'
import {useLatest, useSteps} from '@tamo/tamo/held'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {XIcon} from '../XIcon'
import {XInputNumber, type XInputNumberProps} from '../XInputNumber'
import {type StepValue, stepped} from './stepped'

type XPlusMinusProps = Pick<XInputNumberProps, 'value' | 'rule' | 'accessibilityLabel'> & {
  /** Bounds the buttons, not what is typed. */
  max?: number
  /** The buttons act only when it is true; the field is locked only when it is false. */
  editable?: boolean
  onChange?: (value: string | number) => void
}

export function XPlusMinus({value, max, onChange, editable, rule, accessibilityLabel = '数量'}: XPlusMinusProps) {
  // Presses of plus wait for the running interactions; counted, so that each goes on from the one before.
  const [waiting, setWaiting] = useState(0)
  const aboveZero = Number(value) > 0
  const atMax = Boolean(max) && Number(value) === Number(max)

  const [latest, change] = useSteps<StepValue>(value, next => onChange?.(next as string | number))
  function step(by: 1 | -1) {
    const next = stepped(latest.current, by, max)
    if (next !== undefined) change(next)
  }

  const addWaiting = useLatest(() => {
    for (let press = 0; editable && press < waiting; press++) step(1)
    setWaiting(left => left - waiting)
  })
  useEffect(() => (waiting ? afterInteractions(() => addWaiting()) : undefined), [waiting])

  return (
    <View style={styles.row}>
      <View style={!aboveZero && styles.unseen}>
        <XIcon
          name="reduce"
          size={25}
          right={10}
          accessibilityLabel="减少"
          disabled={!editable || !aboveZero}
          onPress={() => step(-1)}
        />
      </View>
      <View style={atMax && styles.unseen}>
        <XIcon
          name="plus"
          size={25}
          accessibilityLabel="增加"
          disabled={!editable}
          onPress={() => setWaiting(count => count + 1)}
        />
      </View>
      <XInputNumber
        accessibilityLabel={accessibilityLabel}
        small
        allowFontScaling={false}
        value={value}
        rule={rule}
        editable={editable}
        onChange={change}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {width: 140, flexDirection: 'row', alignItems: 'center'},
  // On a view around the button, which sets its own opacity after a press.
  unseen: {opacity: 0},
})
