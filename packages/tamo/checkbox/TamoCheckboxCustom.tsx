/*
 * Provides a square check box that can be ticked, unticked or partly ticked, with its state either
 * given by the owner or kept here. The state is worked out first, then shown by both the pressable
 * and the square, and a press reports its opposite. A ref gives access to the focus and the view
 * of the pressable.
 */
import {CheckPress} from '@tamo/theme/check-press'
import {type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react'
import {type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {coverStringAndNodeToNode} from '../text'
import {Square} from './Square'

type TamoCheckboxCustomProps = Pick<PressableProps, 'onFocus' | 'onBlur' | 'accessibilityLabel'> & {
  /** While given, it alone decides what is shown. */
  checked?: boolean
  /**
   * Read when the box is created; later changes have no effect.
   */
  defaultChecked?: boolean
  /** Partly checked, whatever `checked` says; only the owner clears it. */
  indeterminate?: boolean
  size?: number
  activeColor?: string
  disabled?: boolean
  /** Without effect. */
  autoFocus?: boolean
  onPress?: () => void
  /**
   * Has the shape of a DOM change event, and `checked` is the new value.
   */
  onChange?: (event: {target: {checked: boolean}}) => void
  /** Of the box. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  ref?: Ref<{focus(): void; blur(): void; nativeElement: View | null}>
}

export function TamoCheckboxCustom({
  checked,
  defaultChecked = false,
  indeterminate = false,
  size = 16,
  activeColor = '#1890FF',
  disabled = false,
  autoFocus: _autoFocus,
  onPress,
  onChange,
  style,
  children,
  ref,
  ...touchable
}: TamoCheckboxCustomProps) {
  const box = useRef<View>(null)
  // Without a dependency list the handle is made anew after each render, which keeps
  // `nativeElement` current.
  useImperativeHandle(ref, () => ({
    focus: () => box.current?.focus?.(),
    blur: () => box.current?.blur?.(),
    nativeElement: box.current,
  }))
  const [own, setOwn] = useState(defaultChecked)
  const value = Boolean(checked ?? own)
  // Changes what is shown but not `value`: a box that is checked and indeterminate shows "mixed",
  // and a press reports false.
  const shown = indeterminate ? 'mixed' : value

  // The own state moves only while `checked` isn't given. `onPress` is called before `onChange`,
  // an order that owners can see.
  const press = () => {
    if (checked === undefined) setOwn(!value)
    onPress?.()
    onChange?.({target: {checked: !value}})
  }

  return (
    <View style={styles.row}>
      <CheckPress
        {...touchable}
        ref={box}
        checked={shown}
        disabled={disabled}
        onPress={press}
        style={({pressed}) => [styles.row, children ? styles.free : null, pressed && styles.pressed]}
      >
        <Square checked={shown} size={size} activeColor={activeColor} disabled={disabled} style={style} />
        {children ? <View style={styles.free}>{coverStringAndNodeToNode(children)}</View> : null}
      </CheckPress>
    </View>
  )
}
TamoCheckboxCustom.displayName = 'TamoCheckboxCustom'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  free: {flexGrow: 1, flexShrink: 1},
  pressed: {opacity: 0.7},
})
