/*
 * Draws one record of a search list: the caller's node on the left, the label with a check mark if
 * the record is chosen, the caller's node on the right, and a thin line below. The lists hand
 * their callers' options through as one object, and each function in it gets the whole record. The
 * row keeps no state; whether it is chosen is asked at every render.
 */
import {IconFont} from '@tamo/common/assets/icons'
import {coverStringAndNodeToNode, coverWords} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import {Fragment, type ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {Flex} from '../../components/Flex'
import {ProText} from '../../components/ProText'
import {Row} from '../../components/Row'
import {XText} from '../../components/XText'

export type NamedRow = {name?: string | number | null}

/**
 * Null and undefined give an empty string, while a 0 stays as "0".
 */
export const nameOf = ({name}: NamedRow) => String(name ?? '')

/** What both search lists let their callers say about a row. */
export type SearchRowOptions<Item> = {
  onItemPress?: (row: Item) => void
  /**
   * Any truthy answer marks the row as chosen.
   */
  selected?: (row: Item) => unknown
  /**
   * For the block of label and check mark between the two side nodes; the whole row takes `style`
   * instead.
   */
  itemContainerStyle?: StyleProp<ViewStyle>
  fontStyle?: StyleProp<TextStyle>
  renderItemLeft?: (row: Item) => ReactNode
  renderItemRight?: (row: Item) => ReactNode
}

type SearchRowProps<Item> = {
  item: Item
  /** What callers draw may hold state, which must not pass to the next record drawn here. */
  rowKey: string
  label: ReactNode
  numberOfLines?: number
  style?: StyleProp<ViewStyle>
  options: SearchRowOptions<Item>
}

/**
 * The frame of the row may be reused for another record. A changed `rowKey` then mounts the label
 * and both side nodes anew, which drops their state. The words "left" and "right" keep the keys of
 * the two sibling fragments apart.
 */
export function SearchRow<Item>({item, rowKey, label, numberOfLines, style, options}: SearchRowProps<Item>) {
  const {onItemPress, selected, itemContainerStyle, fontStyle, renderItemLeft, renderItemRight} = options
  // Without `selected` no row is chosen.
  const chosen = Boolean(selected?.(item))
  return (
    <>
      <Row style={[styles.row, style]} onPress={() => onItemPress?.(item)}>
        <Fragment key={`left ${rowKey}`}>{coverStringAndNodeToNode(renderItemLeft?.(item))}</Fragment>
        <Flex style={[styles.block, itemContainerStyle]}>
          <ProText
            key={rowKey}
            numberOfLines={numberOfLines}
            style={[styles.label, chosen && styles.chosen, fontStyle]}
          >
            {label}
          </ProText>
          {chosen ? <IconFont name="checked" /> : null}
        </Flex>
        <Fragment key={`right ${rowKey}`}>{coverStringAndNodeToNode(renderItemRight?.(item))}</Fragment>
      </Row>
      <View style={styles.line} />
    </>
  )
}

/** What a caller draws above the rows. */
export const searchTips = (tips: ReactNode) => coverWords(tips, <XText size12 font999 style={styles.tips} />)

/**
 * The label shrinks, so that a long name leaves room for the check mark.
 */
const styles = StyleSheet.create({
  row: {minHeight: 40, flexWrap: 'nowrap', alignItems: 'center'},
  block: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  label: {flexShrink: 1, color: colors.black},
  chosen: {color: colors.blue},
  line: {height: 1, backgroundColor: colors.bgf4},
  tips: {padding: 10},
})
