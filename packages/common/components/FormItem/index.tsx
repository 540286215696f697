/*
 * Draws one labelled row of a form in three layouts: beside the input, the same inside a panel, or
 * above the input. Each function takes out the props for the label and the frame, gives those to
 * `Label`, and passes the rest on as `content` to `Content`, which draws the caller's control or a
 * text field. Styles run from the row's own to the caller's, so the caller's win.
 */
import {TamoIconfont} from '@tamo/tamo/iconfont'
import {colors, fonts} from '@tamo/theme/constants'
import {type ColorValue, Pressable, type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import {FormListItem, rowRule} from '../FormPanel'
import {XIcon, type XIconProps} from '../XIcon'
import {Content, Label, type RowProps} from './parts'

/**
 * `RowProps` leaves out the input's `textColor`, which frees the name for another type here and in
 * the vertical row.
 */
type FormItemNewProps = RowProps & {
  /** False keeps the label on one line. */
  labelWordWrapped?: boolean
  /** In spite of its name, one more style of the label. */
  textColor?: StyleProp<TextStyle>
}

export type FormItemProps = FormItemNewProps & {
  /** Adds a help mark, whose press calls it. */
  labelInfoShow?: () => void
}

export type FormItemVerticalProps = RowProps & {
  /** Of the input. */
  textColor?: ColorValue
  /**
   * Without it the other icon props have no effect.
   */
  showIcon?: boolean
  iconName?: XIconProps['name']
  iconSize?: number
  iconColor?: XIconProps['color']
  onIconPress?: () => void
}

/** Label, input and unit on one line. */
export function FormItem({
  require: marked,
  labelWordWrapped = true,
  labelStyles,
  textColor,
  labelInfoShow,
  hidden,
  containerStyles,
  inputStyle,
  ...content
}: FormItemProps) {
  if (hidden) return null
  // `Label` draws nothing at all for an empty text, so the mark never stands alone and its spoken
  // name always has a label in it. The arrow keeps the press event from `labelInfoShow`.
  const help = labelInfoShow && (
    <Pressable role="button" aria-label={`${content.label}说明`} hitSlop={8} onPress={() => labelInfoShow()}>
      <TamoIconfont name="bangzhu1" size={16} color={colors.textGrey} style={styles.help} />
    </Pressable>
  )
  // `containerStyles` must follow `rowRule`, because `FormItems` takes the line off its last row
  // with a `borderBottomWidth` of 0.
  return (
    <View style={[styles.line, rowRule, containerStyles]}>
      <Label
        text={content.label}
        marked={marked}
        numberOfLines={labelWordWrapped ? undefined : 1}
        style={[styles.column, labelStyles, textColor]}
        boxStyle={styles.fromRules}
        after={help}
      />
      <Content {...content} inputStyle={[styles.input, inputStyle]} />
    </View>
  )
}

/** The row of a panel, which grows with its content. */
export function FormItemNew({
  require: marked,
  labelWordWrapped = true,
  labelStyles,
  textColor,
  hidden,
  containerStyles,
  inputStyle = styles.panelInput,
  ...content
}: FormItemNewProps) {
  if (hidden) return null
  // A caller's `inputStyle` replaces `panelInput` here, flex included, whereas the other two rows
  // add it to their own style.
  return (
    <FormListItem containerStyle={containerStyles}>
      <Label
        text={content.label}
        marked={marked}
        numberOfLines={labelWordWrapped ? undefined : 1}
        style={[styles.column, labelStyles, textColor]}
      />
      <Content {...content} inputStyle={inputStyle} />
    </FormListItem>
  )
}

/** The label above the input, for long ones of either. */
export function FormItemVertical({
  require: marked,
  labelStyles,
  numberOfLines,
  showIcon,
  iconName,
  iconSize = 16,
  iconColor,
  onIconPress,
  hidden,
  containerStyles,
  inputStyle,
  ...content
}: FormItemVerticalProps) {
  if (hidden) return null
  // Passed as `before`, so it goes away together with an empty label.
  const icon = showIcon ? (
    <XIcon
      name={iconName}
      size={iconSize}
      color={iconColor}
      right={4}
      accessibilityLabel={content.label ?? undefined}
      onPress={onIconPress}
    />
  ) : null
  // `numberOfLines` limits the label here; in the other two rows it stays in `content` and reaches
  // the input.
  return (
    <View style={[styles.block, rowRule, containerStyles]}>
      <Label
        text={content.label}
        marked={marked}
        numberOfLines={numberOfLines}
        style={[styles.wide, labelStyles]}
        boxStyle={styles.above}
        before={icon}
      />
      <View style={styles.line}>
        <Content {...content} inputStyle={[styles.inputBelow, content.multiline && asHighAsText, inputStyle]} />
      </View>
    </View>
  )
}

// As on phones. A browser would show a single line.
const asHighAsText = {fieldSizing: 'content'} as TextStyle

/**
 * Read only when a row is drawn, so it can stand below the functions, even for the default of
 * `inputStyle`. The fixed `column` lets the inputs of neighbouring rows start at the same place.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  column: {width: 100},
  fromRules: {paddingVertical: 2},
  help: {marginLeft: 5},
  input: {height: 42, fontSize: fonts.size15},
  panelInput: {flex: 1, minHeight: 0},
  block: {paddingVertical: 12, paddingHorizontal: 2},
  wide: {flex: 1},
  above: {marginBottom: 8},
  inputBelow: {minHeight: 24, paddingVertical: 0, paddingLeft: 3},
})
