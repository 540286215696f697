/*
 * Shows each theme as a small preview and saves the one that is pressed. A press goes through
 * choose, which marks the theme as wanted, waits for saveTheme and then takes the mark away. The
 * tick follows the system store and the spinner follows the mark, so the two can be on different
 * themes for a while.
 */
import {PageWrapper} from '@tamo/common'
import {lookOf} from '@tamo/common/home-look'
import {saveTheme} from '@tamo/core/account-layout'
import {tellOnce} from '@tamo/core/requests'
import {signInNumber} from '@tamo/core/session'
import {useSystemStore} from '@tamo/core/stores'
import {TamoIconfontNew, TamoText, TOKEN} from '@tamo/tamo'
import {themeObject} from '@tamo/tamo/theme'
import {useState} from 'react'
import {ActivityIndicator, Image, Pressable, ScrollView, StyleSheet, View} from 'react-native'
import {themes} from './Sample'

type ThemeName = keyof typeof themes

/** The colours of the whole app, which follow the account to other phones. */
export default function SwitchTheme() {
  const current = useSystemStore(state => state.themeName)
  /** The last choice while it is on its way. */
  const [wanted, setWanted] = useState<ThemeName>()

  async function choose(name: ThemeName) {
    // Drops a second press on the choice that is under way. The test is against wanted and not
    // current: with blue showing and green on its way, a press on blue must still go out, or green
    // would stay.
    if (name === wanted) return
    // Taken before the wait. If the person has signed out or changed by the time a save fails, the
    // numbers differ and the error isn't shown to the next one.
    const signIn = signInNumber()
    setWanted(name)
    // Saves go one after the other, so that the last choice stays.
    await saveTheme(name).catch(error => signIn === signInNumber() && tellOnce(error))
    // Reached after a failure too, as the error is caught above. A later choice keeps its mark:
    // after green and then default, the end of green's save finds default there and leaves it.
    setWanted(last => (last === name ? undefined : last))
  }

  return (
    <PageWrapper title="切换主题" theme="light-content">
      <ScrollView role="radiogroup" contentContainerStyle={styles.themes}>
        {(Object.keys(themes) as ThemeName[]).map(name => (
          <Theme
            key={name}
            name={name}
            checked={name === current}
            busy={name === wanted}
            onPress={() => choose(name)}
          />
        ))}
      </ScrollView>
    </PageWrapper>
  )
}

type ThemeProps = {name: ThemeName; checked: boolean; busy: boolean; onPress(): void}

/** A small home page in the theme's colours. */
function Theme({name, checked, busy, onPress}: ThemeProps) {
  // The colours come from the previewed theme, not from the current one, so each card looks the
  // same whichever is in use.
  const {picture, ground, color} = lookOf(name)
  const {primary6} = themeObject[name]
  // The checked border colour comes after styles.theme and so replaces its white. While a save
  // runs, the spinner takes the place of the tick.
  return (
    <Pressable
      role="radio"
      aria-checked={checked}
      aria-busy={busy}
      aria-label={themes[name]}
      style={({pressed}) => [styles.theme, checked && {borderColor: primary6}, pressed && styles.pressed]}
      onPress={onPress}
    >
      <View style={styles.home}>
        <Image source={picture} resizeMode="stretch" style={[styles.picture, {backgroundColor: ground}]} />
        <TamoText semiBold font_size_3 style={{color}}>
          首页
        </TamoText>
        <View style={styles.card} />
        <View style={styles.card} />
      </View>
      <View style={styles.foot}>
        <TamoText font_size_4>{themes[name]}</TamoText>
        {busy ? <ActivityIndicator size="small" color={primary6} /> : null}
        {checked && !busy ? <TamoIconfontNew name="dui" size={18} color={primary6} /> : null}
      </View>
    </Pressable>
  )
}

/**
 * The border is 2 wide on every card, white when unchecked, so that checking one doesn't move its
 * content. At 48% two cards fit in a row. The picture is taken out of the flow and comes first in
 * the preview, so the title and the cards lie over it.
 */
const styles = StyleSheet.create({
  themes: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', padding: TOKEN.space_3},
  theme: {
    width: '48%',
    marginBottom: TOKEN.space_3,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: '#fff',
    borderRadius: TOKEN.border_radius_m,
    backgroundColor: '#fff',
  },
  pressed: {opacity: 0.7},
  home: {height: 132, gap: TOKEN.space_2, padding: TOKEN.space_2, backgroundColor: TOKEN.bg},
  picture: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    // The picture's own width would win over the edges.
    width: 'auto',
    height: 72,
    borderBottomLeftRadius: TOKEN.space_2,
    borderBottomRightRadius: TOKEN.space_2,
  },
  card: {flex: 1, borderRadius: 4, backgroundColor: '#fff'},
  foot: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: TOKEN.space_3,
  },
})
