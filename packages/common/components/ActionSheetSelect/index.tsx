/*
 * Draws a bottom sheet of rows that its owner shows and hides through `visible` and `setVisible`;
 * neither the opening nor the choice is remembered here. A press on a row reports its entry and
 * then asks to close, while the backdrop, the header's cancel and the cancel row only ask to
 * close.
 */
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {ScrollView, type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native'
import {SheetHeader} from '../../blocks/SheetHeader'
import type {ActionSheetItem, GivenItem} from '../ActionSheet/ActionSheetContent'
import {BottomUp} from '../BottomUp'
import {ActionSheetContent} from './ActionSheetContent'

export {ActionSheetContent} from './ActionSheetContent'

type ActionSheetSelectProps<Item> = {
  visible: boolean
  setVisible: (visible: boolean) => void
  lists?: GivenList<Item | GivenItem>
  onChange?: (item: Item & ActionSheetItem) => void
  /**
   * Asked about each entry at every render; without it no row is ticked.
   */
  selected?: (item: Item & ActionSheetItem) => boolean
  title?: string | null
  confirmText?: string
  hiddenHeader?: boolean
  showCancel?: boolean
  /**
   * Left out, it reaches the sheet as undefined, and the default of 0.8 there applies.
   */
  percent?: number
  /**
   * Lands on the panel as its `boxStyle`, not on the wrapper round it.
   */
  containerStyle?: StyleProp<ViewStyle>
  itemStyle?: StyleProp<ViewStyle>
  fontStyle?: StyleProp<TextStyle>
}

/** A list of options of which one is ticked. */
export function ActionSheetSelect<Item extends GivenItem>({
  visible,
  setVisible,
  lists: given,
  onChange,
  selected,
  title,
  confirmText,
  hiddenHeader = false,
  showCancel = false,
  percent,
  containerStyle,
  itemStyle,
  fontStyle,
}: ActionSheetSelectProps<Item>) {
  const lists = entriesIn(given as GivenList<Item & ActionSheetItem>)
  const close = () => setVisible(false)
  const choose = (item: Item & ActionSheetItem) => {
    // The choice goes out before the closing, so `setVisible(false)` has the last word if
    // `onChange` sets the same state.
    onChange?.(item)
    close()
  }
  return (
    <BottomUp isVisible={visible} onBackdropPress={close} percent={percent} boxStyle={containerStyle}>
      {hiddenHeader ? null : (
        <SheetHeader title={title} confirmText={confirmText} onCancel={close} fontStyle={fontStyle} />
      )}
      <ScrollView>
        {lists.map((item, place) => (
          <ActionSheetContent
            key={place}
            data={item}
            selected={Boolean(selected?.(item))}
            style={itemStyle}
            fontStyle={fontStyle}
            onPress={() => choose(item)}
          />
        ))}
      </ScrollView>
      {showCancel ? (
        <ActionSheetContent data={{label: '取消'}} style={styles.cancel} fontStyle={fontStyle} onPress={close} />
      ) : null}
    </BottomUp>
  )
}
ActionSheetSelect.displayName = 'ActionSheetSelect'

const styles = StyleSheet.create({cancel: {marginTop: 8, borderBottomWidth: 0}})
