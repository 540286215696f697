/*
 * Draws a form row inside a `PressBox`, with the name on the left and the content on the right.
 * The content is `children`, else `value`, and the hint can stand in when there is neither. Props
 * that aren't named here go through `boxStyle` to the inner row, where `style` comes after them
 * and wins.
 */
import type {IconFontName} from '@tamo/common/assets/icons'
import {type BoxStyleProps, boxStyle} from '@tamo/common/styles/boxStyle'
import {coverWords} from '@tamo/tamo/text'
import {baseTheme} from '@tamo/theme/base'
import {colors} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Divider} from '../../blocks/Divider'
import {PressBox, type PressBoxProps} from '../../blocks/PressBox'
import {XIcon} from '../XIcon'
import {XText, type XTextProps} from '../XText'

/** Style entries of the row can be given as properties of their own. */
type XItemProps = BoxStyleProps & {
  name?: string | null
  value?: string | number | null
  /** In the place of the value. */
  children?: ReactNode
  /** "请选择" while there is no value. */
  showHint?: boolean
  required?: boolean
  /**
   * Lowers the row's least height from 45 to 35.
   */
  sm?: boolean
  hasDivider?: boolean
  icon?: IconFontName
  iconSize?: number
  /**
   * Places the content within the right-hand part; by default it sits at the end.
   */
  rightJustify?: ViewStyle['justifyContent']
  onPress?: PressBoxProps['onPress']
  nameProps?: XTextProps
  valueProps?: XTextProps
  /**
   * These go to the outer box. Their `style` is added to the default padding and background and
   * doesn't replace them.
   */
  wrapProps?: PressBoxProps
  style?: StyleProp<ViewStyle>
}

/** A row of a form. */
export function XItem({
  name,
  value,
  children,
  showHint,
  required,
  sm,
  hasDivider,
  icon,
  iconSize,
  rightJustify = 'flex-end',
  onPress,
  nameProps,
  valueProps,
  wrapProps,
  style,
  ...placement
}: XItemProps) {
  // Zero is a real value: a `value` of 0 is kept, while null, false or an empty text is passed
  // over. If `children` and `value` are both empty, `content` is undefined.
  const content = [children, value].find(given => given || given === 0)
  const hint = showHint ? <XText fontbb>请选择</XText> : null
  // `style` is set after the spread and merges the caller's own, so giving `valueProps.style`
  // doesn't lose the shrinking.
  const shown = coverWords(content, <XText {...valueProps} style={[styles.shrinks, valueProps?.style]} />)
  // An `onPress` within `wrapProps` takes the place of the row's own, but the arrow at the end
  // depends on the row's `onPress` alone.
  return (
    <PressBox onPress={onPress} {...wrapProps} style={[styles.wrap, wrapProps?.style]}>
      <View style={[styles.row, {minHeight: sm ? 35 : 45}, boxStyle(placement), style]}>
        <View style={styles.left}>
          {icon ? <XIcon name={icon} size={iconSize} /> : null}
          <XText {...nameProps} style={[styles.shrinks, nameProps?.style]}>
            {name}
          </XText>
          {required ? <XText danger>*</XText> : null}
        </View>
        <View style={[styles.right, {justifyContent: rightJustify}]}>{shown ?? hint}</View>
        {onPress ? <XIcon name="back" color={colors.font666} style={styles.arrow} /> : null}
      </View>
      {hasDivider ? <Divider /> : null}
    </PressBox>
  )
}

const {space} = baseTheme

/**
 * React Native doesn't shrink a flex item by default, so without `shrinks` a long text could run
 * out of its part of the row. `arrow` turns the "back" icon round to point forward.
 */
const styles = StyleSheet.create({
  wrap: {paddingHorizontal: space[1], backgroundColor: colors.white},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: space[1]},
  // A long name leaves room for the value.
  left: {maxWidth: '60%', flexDirection: 'row', alignItems: 'center', gap: space[3], marginRight: space[2]},
  right: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  shrinks: {flexShrink: 1},
  arrow: {transform: [{rotate: '180deg'}]},
})
