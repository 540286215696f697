import {images} from '@tamo/common/assets'
import {useSteps} from '@tamo/tamo/held'
import {CheckPress} from '@tamo/theme/check-press'
import {colors, fonts} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {Backdrop, ModalWindow} from '@tamo/theme/floating'
import {useEffect, useRef, useState} from 'react'
import {type ColorValue, Image, Keyboard, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native'
import {CheckMark} from '../CheckBox'
import {CancelButton, ConfirmButton} from './buttons'

export type SingleModelProps<Value> = {
  data?: GivenList<{label: string | null; value: Value}>
  /** Goes back with the choice. */
  name?: string
  initValue?: Value | null
  handelOk?: (name: string, value: Value) => void
  editable?: boolean
  /** Of the value while it can be changed. */
  unitColor?: ColorValue
  newStyle?: boolean
  /** What is chosen, such as "单位". */
  accessibilityLabel?: string
}

/** An underlined value that opens its few options in the middle of the window. */
export function SingleModel<Value>({
  data: given,
  name = '',
  initValue,
  handelOk,
  editable = true,
  unitColor = colors.primary,
  newStyle,
  accessibilityLabel,
  follows = false,
}: SingleModelProps<Value> & {
  /** Shows another `initValue` at once. Otherwise only "取消" does. */
  follows?: boolean
}) {
  const data = entriesIn(given)
  const [choice, setChoice] = useState(initValue)
  const [latest, choose] = useSteps(choice, next => setChoice(() => next))
  const [open, setOpen] = useState(false)
  // What "取消" goes back to: the last one confirmed or given.
  const standing = useRef(initValue)
  useEffect(() => {
    standing.current = initValue
    if (follows) setChoice(() => initValue)
  }, [initValue, follows])

  function show() {
    // A field that kept the cursor would not have been checked when the choice is worked into its form.
    Keyboard.dismiss()
    setOpen(true)
  }
  const close = () => setOpen(false)
  function cancel() {
    close()
    setChoice(standing.current)
  }
  function confirm() {
    close()
    const choice = latest.current
    // An option such as "不限" may have it for its value.
    if (choice == null && !data.some(({value}) => value === choice)) return
    standing.current = choice
    handelOk?.(name, choice as Value)
  }

  // Without a text there would be nothing to press.
  const shown = data.find(option => option.value === choice)?.label || (editable && data.length ? '请选择' : '')
  return (
    <>
      <Pressable
        role="button"
        aria-label={accessibilityLabel && `${accessibilityLabel} ${shown}`}
        disabled={!editable}
        hitSlop={10}
        style={styles.opener}
        onPress={show}
      >
        <Text
          numberOfLines={1}
          style={[
            {fontSize: newStyle ? fonts.size15 : fonts.size14},
            editable ? {color: unitColor, textDecorationLine: 'underline'} : styles.fixed,
          ]}
        >
          {shown}
        </Text>
      </Pressable>
      {open ? (
        <ModalWindow transparent visible animationType="none" onRequestClose={cancel}>
          <Backdrop color="rgba(0, 0, 0, 0.7)" />
          <View style={styles.place} pointerEvents="box-none">
            <View style={styles.box}>
              <Image source={images.iconSelectUnit} resizeMode="contain" style={styles.picture} />
              <ScrollView role="radiogroup" style={styles.options}>
                {data.map(({label, value}, place) => (
                  <CheckPress
                    key={place}
                    role="radio"
                    checked={value === choice}
                    style={styles.option}
                    onPress={() => choose(() => value)}
                  >
                    <Text style={styles.label}> {label}</Text>
                    <CheckMark checked={value === choice} />
                  </CheckPress>
                ))}
              </ScrollView>
              <View style={styles.buttons}>
                <CancelButton onPress={cancel} />
                <ConfirmButton onPress={confirm} />
              </View>
            </View>
          </View>
        </ModalWindow>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  opener: {flexShrink: 1, minWidth: 24, minHeight: 24, justifyContent: 'center'},
  fixed: {color: colors.textGrey},
  place: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  box: {width: '80%', maxHeight: '70%', paddingTop: 40, borderRadius: 12, backgroundColor: colors.white},
  picture: {position: 'absolute', top: -34, alignSelf: 'center', width: 241, height: 63},
  options: {flexGrow: 0, paddingHorizontal: 20},
  option: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: colors.lineGrey,
  },
  label: {flex: 1, paddingVertical: 8, color: colors.black, fontSize: fonts.size15},
  buttons: {flexDirection: 'row', justifyContent: 'center', paddingVertical: 20},
})
