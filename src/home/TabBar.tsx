/*
 * Draws the home's tabs as one row of equally wide press targets, each with an animated icon and a
 * title. The bar keeps no selection of its own: the caller passes `selected` and `unread`, and a
 * press only hands the tab's key to `onPress`. One colour is worked out for each tab and goes to
 * both icon and title. Pressing does not start the icon's animation here; the icon waits for a
 * `tabPressAnimation` event that carries its key.
 */
import {XDot} from '@tamo/common/components/XDot'
import {useSystemStore} from '@tamo/core/stores'
import {colors} from '@tamo/theme/constants'
import {Pressable, StyleSheet, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {TabLottieIcon} from './TabLottieIcon'
import {tabIcons} from './tabIcons'
import type {HomeTab} from './tabs'

/**
 * Themes that are not listed give undefined and fall back to `colors.primary`.
 */
const selectedColors: Record<string, string | undefined> = {
  orange: 'rgba(255, 90, 0, 1)',
  green: '#0ECC54',
}

/**
 * `unread` shows only on the tab with the key `messages`, and zero or less draws no badge.
 */
type Props = {tabs: HomeTab[]; selected: string; unread: number; onPress(key: string): void}

export function TabBar({tabs, selected, unread, onPress}: Props) {
  // Added as padding below the tabs, so the bar grows by the inset and the tabs keep their height
  // of 50.
  const {bottom} = useSafeAreaInsets()
  const theme = useSystemStore(state => state.themeName)
  return (
    <View accessibilityRole="tablist" style={[styles.bar, {paddingBottom: bottom}]}>
      {tabs.map(({key, title}) => {
        const isSelected = key === selected
        const color = isSelected ? (selectedColors[theme] ?? colors.primary) : colors.textGrey
        return (
          <Pressable
            key={key}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onPress(key)}
            style={({pressed}) => [styles.tab, pressed && styles.pressed]}
          >
            <TabLottieIcon source={tabIcons[key]} route={key} color={color} />
            {key === 'messages' && unread > 0 ? (
              <View style={styles.badge}>
                <View style={styles.beside} />
                <XDot text={unread} />
              </View>
            ) : null}
            <Text style={[styles.title, {color}, isSelected && styles.selected]}>{title}</Text>
          </Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.lineGrey,
    backgroundColor: colors.white,
  },
  tab: {flex: 1, height: 50, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  badge: {position: 'absolute', top: 3, right: 2, left: 0, flexDirection: 'row'},
  // Gives way to a long count, which would leave the screen.
  beside: {flexShrink: 1, width: '50%', marginRight: 5},
  title: {alignSelf: 'stretch', marginTop: 2, fontSize: 10, lineHeight: 14, textAlign: 'center'},
  selected: {fontWeight: '500'},
})
