/*
 * Shows a row of equally wide tabs with an underline for the chosen one. The choice is kept here:
 * a press changes it and is reported through onPress, and a new defaultKey replaces it. Titles and
 * underline both derive from the same chosen key, so they go together.
 */
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {Underline} from '@tamo/theme/underline'
import {useState} from 'react'
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'

type CardTab = {key: string | number; title: string}

type TamoCardTabsProps<Tab extends CardTab> = {
  data: GivenList<Tab>
  defaultKey?: Tab['key'] | null
  onPress?: (tab: Tab) => void
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** By so much the row is narrower than the window. */
  selfWidth?: number
  /** From a tab's centre to the underline's left edge. */
  paddingWidth?: number
}

export function TamoCardTabs<Tab extends CardTab>({
  data: given,
  defaultKey,
  onPress,
  textStyle,
  containerStyle,
  selfWidth = 20,
  paddingWidth = 10,
}: TamoCardTabsProps<Tab>) {
  const {width} = useWindowDimensions()
  // The key is stored with the default it was chosen under, which tells a new default from a
  // press: after a press on c, changing the default to b moves the choice to b.
  const [choice, setChoice] = useState({key: defaultKey, defaultKey})
  // The title goes where the underline goes.
  if (choice.defaultKey !== defaultKey) setChoice({key: defaultKey, defaultKey})
  const data = entriesIn(given)
  // Returns only after the hooks, which must run in the same order on each render, and before the
  // division by the number of tabs.
  if (!data.length) return null

  // A key that isn't in the data falls back to the default, then to the first tab. The default
  // itself isn't checked against the data, so an unknown one selects nothing.
  const chosen = data.find(({key}) => key === choice.key)?.key ?? defaultKey ?? data[0].key
  // Nothing is measured, so this holds only while the row really is selfWidth narrower than the
  // window.
  const share = (width - selfWidth) / data.length
  const first = share / 2 - paddingWidth
  return (
    <View role="tablist" style={[styles.row, containerStyle]}>
      {data.map(tab => (
        <Pressable
          key={tab.key}
          role="tab"
          aria-selected={tab.key === chosen}
          style={styles.tab}
          onPress={() => {
            setChoice({key: tab.key, defaultKey})
            onPress?.(tab)
          }}
        >
          <Text numberOfLines={1} style={[tab.key === chosen ? styles.chosen : styles.title, textStyle]}>
            {tab.title}
          </Text>
        </Pressable>
      ))}
      <Underline from={0} index={data.findIndex(({key}) => key === chosen)} places={[first, first + share]} />
    </View>
  )
}
TamoCardTabs.displayName = 'TamoCardTabs'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', backgroundColor: colors.white},
  tab: {flex: 1, height: 40, alignItems: 'center', justifyContent: 'center'},
  title: {color: '#86909C', fontSize: 12, fontWeight: 'normal'},
  chosen: {color: colors.primary, fontSize: 14, fontWeight: '600'},
})
