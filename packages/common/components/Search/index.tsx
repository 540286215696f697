/*
 * Draws a rounded search input that keeps its own text. Typing updates that text and goes on to
 * `onChangeText`; the submit key hands over the trimmed text, taken from the event and not from
 * the state.
 */
import {colors, fonts} from '@tamo/theme/constants'
import {type ComponentProps, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Input} from '../Input'
import {XIcon} from '../XIcon'

type SearchProps = ComponentProps<typeof Input> & {
  /** Only the text to begin with. */
  value?: string
  onSubmit?: (text: string) => void
  /** The clear icon has emptied the input. */
  onCancel?: () => void
  /** For a coloured ground. */
  fillOpacity?: boolean
}

export function Search({
  placeholder = '请输入商品名称/代码',
  value = '',
  onSubmit,
  onCancel,
  onChangeText,
  inputStyle,
  containerStyle,
  fillOpacity = false,
  ...input
}: SearchProps) {
  const [text, setText] = useState(value)

  // Calls `onCancel` and not `onChangeText`, so an owner that keeps a copy of the typed text has
  // to empty it there.
  function clear() {
    setText('')
    onCancel?.()
  }

  // Props in `input` are spread after the defaults and can replace the icons or the submit
  // handler. `onChangeText` is wrapped instead, because without `setText` the controlled input
  // would lose what is typed.
  return (
    <View style={styles.row}>
      <Input
        placeholder={placeholder}
        value={text}
        returnKeyType="search"
        // A scanner's Enter comes before its last keys are drawn.
        onSubmitEditing={({nativeEvent}) => onSubmit?.(nativeEvent.text.trim())}
        containerStyle={[styles.box, containerStyle]}
        inputStyle={[styles.text, inputStyle]}
        leftIcon={<XIcon name="search" size={18} color={fillOpacity ? colors.white : colors.font999} />}
        leftIconContainerStyle={styles.glass}
        rightIcon={<XIcon name="empty" right={8} onPress={clear} style={styles.clear} />}
        rightIconContainerStyle={[styles.end, !text && styles.unseen]}
        {...input}
        onChangeText={typed => {
          setText(typed)
          onChangeText?.(typed)
        }}
      />
    </View>
  )
}

/**
 * `unseen` hides the clear icon while there is no text but keeps its room, so the input's width
 * stays the same at the first key.
 */
const styles = StyleSheet.create({
  row: {height: 40, marginTop: 10, paddingHorizontal: 10},
  box: {borderRadius: 30, backgroundColor: colors.btnGrey},
  text: {fontSize: fonts.size12},
  glass: {width: 35, paddingLeft: 15, paddingRight: 0},
  end: {paddingHorizontal: 0},
  clear: {height: 40, justifyContent: 'center'},
  unseen: {opacity: 0},
})
