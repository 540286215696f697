/*
 * Shows a range of days as one line of text between two arrows. It works out no days itself: a
 * press goes out through `DateClick`, and the text changes when the owner passes another
 * `dateArr`.
 */
import {IconFont} from '@tamo/common/assets/icons'
import {XText} from '@tamo/common/components/XText'
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {Pressable, StyleSheet, View, type ViewStyle} from 'react-native'

type TamoSelectDateChangeProps = {
  dateArr: GivenList<string>
  /** The owner works out the range before or after. */
  DateClick: (direction: 'pre' | 'add') => void
  /** Only the look: a press is reported all the same. */
  leftDisabled?: boolean
  rightDisabled?: boolean
}

/** A pill with a range of days between two arrows. */
export function TamoSelectDateChange({dateArr, DateClick, leftDisabled, rightDisabled}: TamoSelectDateChangeProps) {
  // Both arrows are the same icon, turned by `style` a quarter to either side. The turn sits on an
  // inner view, so the pressed area keeps its shape.
  const arrow = (direction: 'pre' | 'add', name: string, style: ViewStyle, pale?: boolean) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      style={styles.side}
      onPress={() => DateClick(direction)}
    >
      <View style={style}>
        <IconFont name="dropdown" size={12} color={pale ? '#7EABFF' : '#fff'} />
      </View>
    </Pressable>
  )
  return (
    <View style={styles.pill}>
      {arrow('pre', '上一时段', styles.left, leftDisabled)}
      <XText white numberOfLines={1} style={styles.range}>
        {entriesIn(dateArr).join(' 至 ')}
      </XText>
      {arrow('add', '下一时段', styles.right, rightDisabled)}
    </View>
  )
}
TamoSelectDateChange.displayName = 'TamoSelectDateChange'

/**
 * The sides share the free width and keep at least 40 each, while the range may shrink, so long
 * text is cut before an arrow is pushed out. `alignSelf` moves each icon towards the text.
 */
const styles = StyleSheet.create({
  pill: {
    height: 35,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 50,
    backgroundColor: colors.primary_reduce,
  },
  side: {flex: 1, minWidth: 40, height: '100%', justifyContent: 'center', paddingHorizontal: 8},
  range: {flexShrink: 1},
  left: {alignSelf: 'flex-end', marginRight: 12, transform: [{rotate: '90deg'}]},
  right: {alignSelf: 'flex-start', marginLeft: 12, transform: [{rotate: '-90deg'}]},
})
