import {IconFont} from '@tamo/common/assets/icons'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native'

type TamoSelectDateProps = {
  dateArr: GivenList<string>
  /** The owner works out the range before or after. */
  dateClick: (direction: 'pre' | 'add') => void
  boxStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  iconColor?: string
}

/** A blue bar with a range of days between two arrows. */
export function TamoSelectDate({dateArr, dateClick, boxStyle, textStyle, iconColor = '#fff'}: TamoSelectDateProps) {
  const arrow = (direction: 'pre' | 'add', name: string, style?: ViewStyle) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      style={styles.side}
      onPress={() => dateClick(direction)}
    >
      <IconFont name="iconRight" size={18} color={iconColor} style={style} />
    </Pressable>
  )
  return (
    <View style={[styles.bar, boxStyle]}>
      {arrow('pre', '上一时段')}
      <Text allowFontScaling={false} numberOfLines={1} style={[styles.range, textStyle]}>
        {entriesIn(dateArr).join('\u00a0至\u00a0')}
      </Text>
      {arrow('add', '下一时段', styles.turned)}
    </View>
  )
}
TamoSelectDate.displayName = 'TamoSelectDate'

const styles = StyleSheet.create({
  bar: {height: 40, flexDirection: 'row', alignItems: 'center', backgroundColor: '#1b71dc'},
  // A sixth each, and less on a small phone, where the days need the room.
  side: {flexBasis: '16.67%', flexShrink: 1, height: '100%', alignItems: 'center', justifyContent: 'center'},
  range: {flexGrow: 1, flexShrink: 0, maxWidth: '84%', color: '#fff', fontSize: 20, textAlign: 'center'},
  turned: {transform: [{rotate: '180deg'}]},
})
