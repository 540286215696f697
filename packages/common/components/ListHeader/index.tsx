/*
 * Draws a row of bold labels, each in a box of its own that can be pressed. The styles of an entry
 * come after the shared ones, so a column can set its own width or colour.
 */
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native'
import {PressBox} from '../../blocks/PressBox'

export type ListHeaderItem = {
  label?: string | null
  /**
   * Called without the press event. If it is missing, the box gets no press handler at all.
   */
  clickItem?: () => void
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

type ListHeaderProps = {items: GivenList<ListHeaderItem>; isBorder?: boolean; boxStyle?: StyleProp<ViewStyle>}

/** The labels of a list's columns. */
export function ListHeader({items, isBorder = true, boxStyle}: ListHeaderProps) {
  // Columns are keyed by place, because a label may be missing or occur twice.
  return (
    <View style={[styles.row, isBorder && styles.border, boxStyle]}>
      {entriesIn(items).map(({label, clickItem, containerStyle, textStyle}, place) => (
        <PressBox key={place} style={containerStyle} onPress={clickItem && (() => clickItem())}>
          <Text style={[styles.label, textStyle]}>{label}</Text>
        </PressBox>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', backgroundColor: colors.white},
  border: {borderBottomWidth: 1, borderBottomColor: colors.bgf0},
  label: {color: '#333', fontSize: 15, fontWeight: 'bold'},
})
