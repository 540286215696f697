/*
 * Draws a search field in a rounded pill with a search icon, a clear icon and, if asked for, "取消"
 * beside it. The field shows the caller's `value` when there is one and otherwise the bar's own
 * state. That state follows typing in both cases, because it decides whether the clear icon is
 * seen. A submit turns "取消" on; it and the clear icon share `clear`, which empties the field and
 * tells the caller.
 */
import {colors, fonts} from '@tamo/theme/constants'
import {type ComponentProps, useEffect, useImperativeHandle, useRef, useState} from 'react'
import {type StyleProp, StyleSheet, Text, type TextInput, type TextStyle, View, type ViewStyle} from 'react-native'
import {Input} from '../Input'
import {XIcon} from '../XIcon'
import {XTouchOpacity} from '../XTouchOpacity'

/** What the field takes too stands in the place of the bar's own setting. */
type XSearchBarProps = ComponentProps<typeof Input> & {
  /** The return key, with the trimmed text. */
  onSubmit?: (text: string) => void
  /** The clear icon or "取消" has emptied the field. */
  onCancel?: () => void
  /** For a blue ground. */
  fillOpacity?: boolean
  /** "取消" stands beside the field after a search. */
  showCancel?: boolean
  /**
   * Turning it true moves the focus to the field after a short delay; turning it false again
   * doesn't take the focus away.
   */
  focus?: boolean
  /** Added to the look of the text; `inputStyle` takes its place. */
  inputStyles?: StyleProp<TextStyle>
  /**
   * Comes last among the pill's styles, so it can override the height and the ground.
   */
  containerStyleConfig?: StyleProp<ViewStyle>
  viewStyle?: StyleProp<ViewStyle>
  placeholderTextColor?: string
}

/**
 * Milliseconds.
 */
const FOCUS_AFTER = 200
const onBlue = '#96C5FF'

export function XSearchBar({
  placeholder = '请输入商品名称/代码',
  value,
  onChangeText,
  onSubmit,
  onCancel,
  fillOpacity = false,
  showCancel = false,
  focus = false,
  inputStyle,
  inputStyles,
  containerStyleConfig,
  viewStyle,
  placeholderTextColor,
  ref,
  ...input
}: XSearchBarProps) {
  const field = useRef<TextInput>(null)
  // The bar needs a ref of its own to focus and clear the field, so the caller's `ref` is handed
  // the same field from here.
  useImperativeHandle(ref, () => field.current as TextInput)
  const [text, setText] = useState(value ?? '')
  const [submitted, setSubmitted] = useState(false)
  // Keeps the state in step with the caller, also when `value` becomes undefined, which empties
  // it.
  useEffect(() => setText(value ?? ''), [value])

  useEffect(() => {
    if (!focus) return
    const timer = setTimeout(() => field.current?.focus(), FOCUS_AFTER)
    // Cancels a focus that is still pending when the bar leaves or `focus` changes.
    return () => clearTimeout(timer)
  }, [focus])

  // The caller is told by `onCancel` if it gave one, and only otherwise by `onChangeText('')`. A
  // caller that holds `value` and gives `onCancel` must therefore empty its value there, or the
  // old text stays in the field.
  function clear() {
    field.current?.clear()
    setText('')
    setSubmitted(false)
    if (onCancel) onCancel()
    else onChangeText?.('')
  }

  // Colours the search icon, and the placeholder when it has no colour of its own. With
  // `fillOpacity` the icon keeps `onBlue` even if `placeholderTextColor` is set.
  const faint = fillOpacity ? onBlue : (placeholderTextColor ?? colors.placeholderGrey)
  const cancellable = showCancel && submitted
  return (
    <View style={[styles.row, cancellable && styles.withCancel, viewStyle]}>
      <Input
        ref={field}
        placeholder={placeholder}
        placeholderTextColor={placeholderTextColor ?? faint}
        value={value ?? text}
        returnKeyType="search"
        returnKeyLabel="搜索"
        selectionColor={colors.primary}
        // A scanner's Enter comes before its last keys are drawn.
        onSubmitEditing={({nativeEvent}) => {
          // Stays true until `clear`, so "取消" remains while the user types on after a search.
          setSubmitted(true)
          onSubmit?.(nativeEvent.text.trim())
        }}
        containerStyle={[styles.pill, fillOpacity && styles.translucent, containerStyleConfig]}
        inputStyle={[styles.fitted, inputStyle ?? [styles.text, fillOpacity && styles.white, inputStyles]]}
        leftIcon={<XIcon name="search" size={18} color={faint} />}
        leftIconContainerStyle={styles.glass}
        rightIcon={<XIcon name={fillOpacity ? 'empty' : 'emptyGrey'} onPress={clear} style={styles.clear} />}
        rightIconContainerStyle={[styles.end, !text && styles.unseen]}
        {...input}
        onChangeText={typed => {
          setText(typed)
          onChangeText?.(typed)
        }}
      />
      {cancellable ? (
        <XTouchOpacity style={styles.cancel} onPress={clear}>
          <Text style={styles.cancelText}>取消</Text>
        </XTouchOpacity>
      ) : null}
    </View>
  )
}

/**
 * Shared by the pill, the text, the icons and "取消", so that they line up.
 */
const HEIGHT = 32
/**
 * Both the width of "取消" and the padding that makes room for it; the button is placed absolutely
 * and would otherwise cover the end of the field.
 */
const CANCEL = 40

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  withCancel: {paddingRight: CANCEL},
  pill: {height: HEIGHT, borderRadius: 9999, backgroundColor: colors.btnGrey},
  translucent: {backgroundColor: 'rgba(255,255,255,.2)'},
  fitted: {minHeight: 0, alignSelf: 'stretch'},
  text: {height: HEIGHT, paddingLeft: 35, color: colors.font333, fontSize: fonts.size14},
  white: {color: colors.white},
  glass: {position: 'absolute', left: 15, height: HEIGHT, paddingHorizontal: 0, opacity: 0.5, pointerEvents: 'none'},
  end: {height: HEIGHT, paddingHorizontal: 0},
  clear: {height: HEIGHT, justifyContent: 'center', paddingLeft: 4, paddingRight: 8},
  unseen: {opacity: 0},
  cancel: {
    position: 'absolute',
    right: 0,
    width: CANCEL,
    height: HEIGHT,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  cancelText: {color: colors.white, fontSize: fonts.size14},
})
