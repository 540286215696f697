import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {ScrollView, type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native'
import {SheetHeader} from '../../blocks/SheetHeader'
import type {ActionSheetItem} from '../ActionSheet/ActionSheetContent'
import {BottomUp} from '../BottomUp'
import {ActionSheetContent} from './ActionSheetContent'

export {ActionSheetContent} from './ActionSheetContent'

type ActionSheetSelectProps = {
  visible: boolean
  setVisible: (visible: boolean) => void
  lists?: GivenList<ActionSheetItem>
  onChange?: (item: ActionSheetItem) => void
  selected?: (item: ActionSheetItem) => boolean
  title?: string
  confirmText?: string
  hiddenHeader?: boolean
  showCancel?: boolean
  percent?: number
  containerStyle?: StyleProp<ViewStyle>
  itemStyle?: StyleProp<ViewStyle>
  fontStyle?: StyleProp<TextStyle>
}

/** A list of options of which one is ticked. */
export function ActionSheetSelect({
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
}: ActionSheetSelectProps) {
  const lists = entriesIn(given)
  const close = () => setVisible(false)
  const choose = (item: ActionSheetItem) => {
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
