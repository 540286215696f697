/*
 * Draws the top line of a card: an icon and the title on the left, status chips on the right, and
 * after them whatever `comp` holds. The title area keeps a least width of 64, and the chips shrink
 * or wrap beside it. `HeaderStatuses` takes one status or a list; a list gets a row of its own.
 */
import type {IconFontName} from '@tamo/common/assets/icons'
import {coverWords} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {Flex} from '../Flex'
import {ProText} from '../ProText'
import {XIcon, type XIconProps} from '../XIcon'
import {Status, type StatusProps} from './Status'

export type HeaderStatus = Pick<StatusProps, 'value' | 'viewStyle' | 'textStyle' | 'onPress'> & {hidden?: boolean}

export type ItemHeaderProps = {
  title?: ReactNode
  showIcon?: boolean
  iconName?: IconFontName
  iconSize?: number
  iconColor?: string
  onIconPress?: XIconProps['onPress']
  leftTitleComponent?: ReactNode
  rightTitleComponent?: ReactNode
  titleStyle?: StyleProp<ViewStyle>
  titleLabelStyle?: StyleProp<TextStyle>
  /**
   * Empty entries are allowed in the list, so a caller can write a condition straight into it.
   */
  status?: HeaderStatus | (HeaderStatus | null | undefined | false)[] | null
  comp?: ReactNode
}

function HeaderStatuses({status}: Pick<ItemHeaderProps, 'status'>) {
  if (!status) return null
  // A single chip stands in the header directly and so carries `beside` itself; for a list the row
  // does.
  if (!Array.isArray(status)) {
    const {value, viewStyle, textStyle} = status
    return <Status value={value} textStyle={textStyle} viewStyle={[styles.status, styles.beside, viewStyle]} />
  }
  return (
    <View style={[styles.row, styles.beside]}>
      {status.map((entry, place) => {
        // Returning null here, instead of filtering first, keeps the keys of the other chips the
        // same when one is hidden.
        if (!entry || entry.hidden) return null
        const {value, viewStyle, textStyle, onPress} = entry
        // `viewStyle` comes last, so a caller can undo the pull into the padding.
        const style = [styles.status, styles.nextStatus, viewStyle]
        return <Status key={place} value={value} textStyle={textStyle} onPress={onPress} viewStyle={style} />
      })}
    </View>
  )
}

export function ItemHeader({
  title,
  showIcon = true,
  iconName = 'iconShop',
  iconSize,
  iconColor = colors.primary,
  onIconPress,
  leftTitleComponent,
  rightTitleComponent,
  titleStyle,
  titleLabelStyle,
  status,
  comp,
}: ItemHeaderProps) {
  // An `iconSize` of 0 counts as not given and becomes 16.
  return (
    <View style={styles.header}>
      <Flex style={[styles.title, titleStyle]}>
        {showIcon && <XIcon name={iconName} size={iconSize || 16} color={iconColor} onPress={onIconPress} right={5} />}
        {coverWords(leftTitleComponent)}
        <ProText style={[styles.titleText, titleLabelStyle]}>{title}</ProText>
        {coverWords(rightTitleComponent)}
      </Flex>
      <HeaderStatuses status={status} />
      {coverWords(comp)}
    </View>
  )
}
ItemHeader.displayName = 'ItemHeader'

/**
 * The negative margins make a chip take up 7 less in height and width than it is drawn with. The
 * gap of 9 thus leaves 2 between two lines, and the left margin of 10 leaves 3 between two chips.
 */
const styles = StyleSheet.create({
  // The gap makes up for the pull of the chips in a second line.
  row: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', alignContent: 'flex-start', rowGap: 9},
  /** Wraps or is cut only once the title is down to its least width. */
  beside: {flexShrink: 1},
  header: {flexDirection: 'row', justifyContent: 'space-between'},
  title: {minWidth: 64, flexDirection: 'row', alignItems: 'center', marginRight: 10},
  titleText: {flexShrink: 1, color: colors.black, fontSize: 14, fontWeight: '500'},
  /** Up and to the right, into the padding of the card. */
  status: {marginTop: -7, marginRight: -7},
  nextStatus: {marginLeft: 10},
})
