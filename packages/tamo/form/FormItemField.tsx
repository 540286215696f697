/*
 * Draws the row of one form field: label, control, addon and message, arranged by the layout
 * inside a cell. The value and handlers that the field supplies are put into the child by `bound`;
 * with `noStyle` that child is returned bare. While mounted, a named row is also registered with
 * the form's scroll context, so that it can be found by its name.
 */
import {useAnnounced} from '@tamo/theme/floating'
import {colors, normalize, TOKEN} from '@tamo/theme/foundation'
import {
  createElement,
  Fragment,
  isValidElement,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react'
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import {TamoCell} from '../cell'
import {FieldName} from '../field-name'
import {coverStringAndNodeToNode} from '../text'
import {type RowRef, useFormScrollContext} from './scrollToError'
import type {FormSettings} from './settings'
import {Tooltip} from './Tooltip'

export type RowProps = FormSettings & {
  ref?: Ref<View>
  /**
   * The field's id as text. It becomes the `id` of the control and the key in the scroll registry;
   * without it the child is left unbound and the row unregistered.
   */
  name?: string
  label?: ReactNode
  /** Draws the mark; an item without `rules` also demands a value. */
  required?: boolean
  /** Under the row, in the place of its error. */
  help?: ReactNode
  /** The bound control alone, without a row. */
  noStyle?: boolean
  style?: StyleProp<ViewStyle>
  /** Around the control, in the vertical layout. */
  contentStyle?: StyleProp<ViewStyle>
  divider?: boolean
  labelWidth?: number
  labelAlign?: 'left' | 'right'
  labelStyle?: StyleProp<TextStyle>
  /**
   * The prop of the control that takes the value, `value` unless told otherwise.
   */
  valuePropName?: string
  trigger?: string
  /** Of the field alone: a date range's picker takes one of that name for its chips. */
  getValueFromEvent?: unknown
  addonAfter?: ReactNode
  arrow?: boolean
  /** An explanation behind a glyph after the label. */
  tooltip?: ReactNode
  onClick?: (event: GestureResponderEvent, row: RowRef) => void
  children?: ReactNode
}

/**
 * Whatever is not picked out by name here lands in `controlProps` and so on the control. A new
 * prop meant for the row has to be added to this list, or the control receives it.
 */
export function FormItemField({
  ref,
  name,
  label,
  required,
  help,
  hasFeedback,
  layout = 'horizontal',
  noStyle,
  style,
  contentStyle,
  divider = true,
  labelWidth,
  labelAlign,
  labelStyle,
  valuePropName = 'value',
  trigger: _trigger,
  getValueFromEvent: _getValueFromEvent,
  addonAfter,
  arrow = false,
  tooltip,
  onClick,
  children,
  ...controlProps
}: RowProps) {
  // The row needs a ref of its own for the registry and `onClick`, so the owner's ref is served
  // from it. With `noStyle` no row is drawn and it stays null.
  const row = useRef<View>(null)
  useImperativeHandle(ref, () => row.current as View)
  const registry = useFormScrollContext()
  // When a line of a list goes, the rows below it change their names. React runs the clean-ups of
  // a commit before its new effects, so the old names are gone before the new ones are registered,
  // and no row removes the entry of another.
  useEffect(() => {
    if (!registry || !name) return
    registry.register(name, row)
    return () => registry.unregister(name)
  }, [registry, name])
  // Announced under the same conditions as the message is drawn, so a bare control stays silent.
  useAnnounced(hasFeedback && !noStyle && help)
  const {width} = useWindowDimensions()

  // Without a name, a change would take the place of all the form's values.
  const control = name ? bound(children, {...controlProps, id: name}, valuePropName) : children
  // Has to come after the hooks, whose number must not change when `noStyle` does.
  if (noStyle) return control

  const sizes = getWidthByLabelWidth(layout, labelWidth, width)
  const vertical = layout === 'vertical'
  // An element may spread over the line, as a label with a tick at its far end does.
  const spreads = vertical && isValidElement(label) && !tooltip && labelAlign !== 'right'
  const title = (
    <View style={[styles.title, sizes?.labelContainerWidth, getLabelByAlignType(labelAlign).labelContainerAlign]}>
      <View style={[styles.labelBox, sizes?.labelWidth, spreads && styles.spreading]}>
        {coverStringAndNodeToNode(label, [styles.label, labelStyle])}
      </View>
      {tooltip ? <Tooltip title={label}>{tooltip}</Tooltip> : null}
    </View>
  )
  // May end up as an empty text or false, which `extra` below turns into null.
  const feedback = hasFeedback && help && (
    <View role="status" style={[styles.feedback, !vertical && styles.underControl, sizes?.helpWidth]}>
      {coverStringAndNodeToNode(help, styles.help)}
    </View>
  )

  // `collapsable={false}` keeps the native view that the ref points to; Android may otherwise drop
  // a view that only does layout. A vertical row without label and tooltip passes no title, while
  // a horizontal one keeps its empty title so that its control lines up with the others.
  return (
    <View ref={row} collapsable={false}>
      <TamoCell
        theme={cellTheme}
        style={[styles.cell, style]}
        innerStyle={[styles.inner, layout === 'horizontal' ? styles.across : styles.stretched]}
        contentStyle={contentStyle}
        vertical={vertical}
        required={required}
        divider={divider}
        dividerLeftGap={0}
        dividerRightGap={0}
        isLink={arrow}
        title={vertical && !label && !tooltip ? undefined : title}
        value={
          <View style={[styles.control, !vertical && styles.afterLabel]}>
            <FieldName value={typeof label === 'string' ? label : undefined}>
              {coverStringAndNodeToNode(control, styles.label)}
            </FieldName>
          </View>
        }
        valueExtra={
          addonAfter ? <View style={styles.addon}>{coverStringAndNodeToNode(addonAfter, styles.addonText)}</View> : null
        }
        extra={feedback || null}
        onPress={onClick && (event => onClick(event, row))}
      />
    </View>
  )
}

/**
 * Merges the field's props over the child's own, so a handler or value set on the child gives way
 * to the field's. Texts, lists and fragments cannot take props and come back unchanged.
 */
function bound(child: ReactNode, given: Record<string, unknown>, valuePropName: string) {
  if (!isValidElement<Record<string, unknown>>(child) || child.type === Fragment) return child
  const {ref: _ref, ...own} = child.props
  const value = given[valuePropName]
  // Empty values become an empty text, so the control never gets `undefined` and stays controlled;
  // 0 is kept because it is a real value. The key is carried over, but a missing one must be
  // `undefined`: `createElement` would turn null into the key "null".
  return createElement(child.type, {
    ...own,
    ...given,
    key: child.key ?? undefined,
    [valuePropName]: value === 0 ? 0 : value || '',
  })
}

type Sizes = Record<'labelContainerWidth' | 'labelWidth' | 'helpWidth', ViewStyle>

/**
 * In the horizontal layout a label width of 98 gives a title of `normalize(98)` and a message
 * indented by `normalize(108)`, which leaves 10 for the gap before the control. The vertical
 * layout ignores `labelWidth` and takes the window's width less the margins at both sides.
 */
function getWidthByLabelWidth(layout: string, labelWidth = 98, windowWidth: number): Sizes | undefined {
  if (layout === 'horizontal')
    return {
      labelContainerWidth: {width: normalize(labelWidth)},
      labelWidth: {maxWidth: normalize(labelWidth)},
      helpWidth: {paddingLeft: normalize(labelWidth + 10)},
    }
  if (layout === 'vertical')
    return {
      labelContainerWidth: {width: windowWidth - normalize(24), marginBottom: normalize(8)},
      labelWidth: {},
      helpWidth: {paddingLeft: side},
    }
  // The result is then undefined, so the row is still drawn, without these sizes.
  console.error('未知的布局')
}

/**
 * Anything but 'left' aligns to the end; a missing value counts as 'left'.
 */
const getLabelByAlignType = (labelAlign = 'left'): {labelContainerAlign: ViewStyle} => ({
  labelContainerAlign: {justifyContent: labelAlign === 'left' ? 'flex-start' : 'flex-end'},
})

/**
 * The cell adds no padding at the sides because `inner` already brings that margin.
 */
const cellTheme = {cell_padding_horizontal: 0, cell_padding_vertical: 12, cell_title_height: 26}
/** Beside the row, where the required mark stands. */
const side = normalize(12)

const styles = StyleSheet.create({
  cell: {marginVertical: 0},
  inner: {justifyContent: 'center', marginHorizontal: side},
  across: {minHeight: 50, alignItems: 'center'},
  stretched: {alignItems: 'stretch'},
  // A form is often narrower than the window.
  title: {flexDirection: 'row', alignItems: 'center', maxWidth: '100%'},
  labelBox: {flexShrink: 1},
  spreading: {flexGrow: 1},
  label: {fontSize: TOKEN.font_size_5, textAlign: 'justify'},
  control: {alignSelf: 'stretch'},
  // With the cell's own gap, the control starts where its message does.
  afterLabel: {marginLeft: normalize(10) - 4},
  addon: {alignItems: 'center', justifyContent: 'center', paddingLeft: normalize(8)},
  addonText: {fontSize: TOKEN.font_size_5, color: colors.second},
  feedback: {paddingBottom: normalize(7), paddingRight: side},
  underControl: {marginLeft: side},
  help: {fontSize: TOKEN.font_size_2, color: colors.danger, textAlign: 'justify'},
})
