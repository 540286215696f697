import {wheelPickerStyles as defaults} from '@tamo/common/styles'
import {coverStringAndNodeToNode, coverWords, useIsLine} from '@tamo/tamo/text'
import {Wheel, type WheelHandle} from '@tamo/theme/wheel'
import {type ReactNode, useEffectEvent, useLayoutEffect, useReducer, useRef, useState} from 'react'
import {
  Animated,
  Easing,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
} from 'react-native'
import type {Chosen, PickerItemProps, PickerRow} from './types'

type PanelProps<Value> = PickerItemProps<Value> & {
  /** By column, the row that it starts at when `value` names none. */
  startAt?: number[]
  withTitles?: boolean
  titleStyle?: StyleProp<TextStyle>
}

/** The header and the drums, sliding in from below. */
export function Panel<Value>({
  items: {columns: given},
  value,
  startAt = [],
  withTitles = false,
  head,
  item,
  closeText = defaults.defaultCloseText,
  confirmText = defaults.defaultConfirmText,
  splitColor = defaults.defaultSplitColor,
  focusBoxBorderColor = defaults.defaultFocusBoxBorderColor,
  onChange,
  onConfirm,
  onShow,
  onClose,
  ...look
}: PanelProps<Value>) {
  const columns = given || []
  const wheels = useRef<(WheelHandle | null)[]>([]).current
  const [slide] = useState(() => new Animated.Value(1000))
  const rowStyle = StyleSheet.flatten([defaults.defaultItemStyle, look.itemStyle])
  const rowHeight = Number(rowStyle.height) || defaults.defaultItemStyle.height

  const slideIn = ({nativeEvent}: LayoutChangeEvent) => {
    // A page that another covers is laid out with no size.
    if (!nativeEvent.layout.height) return
    slide.setValue(nativeEvent.layout.height)
    Animated.timing(slide, {toValue: 0, duration: 250, easing: Easing.linear, useNativeDriver: true}).start(
      ({finished}) => finished && onShow?.(),
    )
  }
  const chosen = (index: 'shownIndex' | 'restingIndex'): Chosen<Value> => {
    const indices = columns.map((_, column) => wheels[column]?.[index]() ?? 0)
    const rows = columns.map((column, at) => column?.items?.at(indices[at]) ?? undefined)
    return [rows.map(row => row?.value), indices, rows]
  }

  /** From the press of "confirm" on: what showed then, and how many draws the owner still has to answer. */
  const confirming = useRef<{before: Chosen<Value>; draws: number}>(undefined)
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0)
  const confirm = () => {
    if (confirming.current) return
    confirming.current = {before: chosen('shownIndex'), draws: 0}
    drawAgain()
  }
  const handBack = useEffectEvent((chosen: Chosen<Value>) => {
    confirming.current = undefined
    tell(() => onConfirm?.(chosen))
    onClose?.()
  })
  useLayoutEffect(() => {
    if (!confirming.current) return
    if (confirming.current.draws) confirming.current.draws--
    // One after the other: the rows of the next may depend on it.
    else if (!wheels.some(wheel => wheel?.settle())) return handBack(chosen('restingIndex'))
    drawAgain()
  })
  // An owner may take the panel away as soon as a drum reports.
  useLayoutEffect(() => () => confirming.current && handBack(confirming.current.before), [])

  const startOf = (column: number) =>
    value?.[column] === undefined
      ? (startAt[column] ?? 0)
      : (columns[column]?.items?.findIndex(row => row?.value === value[column]) ?? 0)

  const closeTextStyle = [defaults.defaultCloseTextStyle, look.closeTextStyle]
  const header = (content: ReactNode) => <View style={[defaults.defaultHeadStyle, look.headStyle]}>{content}</View>
  const buttons = header(
    <>
      <HeadButton text={closeText} style={closeTextStyle} onPress={onClose} />
      <HeadButton
        text={confirmText}
        style={[defaults.defaultConfirmTextStyle, look.confirmTextStyle]}
        onPress={confirm}
      />
    </>,
  )
  const top = typeof head === 'function' ? head() : head || buttons
  const isLine = useIsLine(top)
  const drawRow = (row: PickerRow<Value>) => {
    const content = typeof item === 'function' ? item(row) : item || row.label
    return coverStringAndNodeToNode(content, [defaults.defaultItemTextStyle, styles.label, look.itemTextStyle], 1)
  }

  return (
    <Animated.View style={[defaults.ContainerFrame_Style, {transform: [{translateY: slide}]}]} onLayout={slideIn}>
      {isLine ? header(<Text style={closeTextStyle}>{top}</Text>) : coverWords(top)}
      <View style={[styles.columns, defaults.defaultContainerStyle, look.containerStyle]}>
        {columns.map(
          (drum, column) =>
            drum && (
              <View
                key={column}
                style={[
                  styles.column,
                  defaults.defaultColumnStyle,
                  drum.style,
                  defaults.Fixed_Column_Style,
                  column > columns.findIndex(Boolean) && {borderLeftWidth: 1, borderLeftColor: splitColor},
                ]}
              >
                {withTitles ? (
                  <Text numberOfLines={1} style={[styles.title, look.titleStyle, drum.titleStyle]}>
                    {/* A browser gives a plain blank no line. */}
                    {drum.title || '\u00a0'}
                  </Text>
                ) : null}
                <Wheel
                  ref={handle => {
                    wheels[column] = handle
                  }}
                  style={defaults.ItemsBox_Style}
                  drum={{rowStyle, focusColor: focusBoxBorderColor}}
                  rows={drum.items}
                  rowHeight={rowHeight}
                  visibleRows={7}
                  index={startOf(column)}
                  onRest={(index, row) => {
                    // One draw for what the owner sets now, one for what it sets in an effect of that.
                    if (confirming.current) confirming.current.draws = 2
                    tell(() => onChange?.(row.value, index, row, column))
                  }}
                  renderRow={drawRow}
                />
              </View>
            ),
        )}
      </View>
    </Animated.View>
  )
}

/** Thrown on while React draws, an owner's error would take the page away. */
function tell(owner: () => void) {
  try {
    owner()
  } catch (error) {
    console.error(error)
  }
}

type HeadButtonProps = {text: string; style: StyleProp<TextStyle>; onPress?: () => void}

const HeadButton = ({text, style, onPress}: HeadButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    hitSlop={{top: 12, bottom: 12}}
    style={styles.button}
    onPress={() => onPress?.()}
  >
    <Text numberOfLines={1} style={style}>
      {text}
    </Text>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  button: {maxWidth: '50%'},
  columns: {flexDirection: 'row'},
  // All grow from nothing, so that a long title makes none wider than the others.
  column: {width: 0},
  title: {width: '100%', paddingTop: 8, color: '#aaa', fontSize: 14, lineHeight: 20, textAlign: 'center'},
  // The row in front is drawn a quarter larger.
  label: {maxWidth: '76%'},
})
