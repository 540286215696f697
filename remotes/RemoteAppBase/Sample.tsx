/*
 * Gives the sample pages their common frame: a titled page with the theme buttons on top and a
 * scrolling column of cards. SamplePage is the outer part and Sample one card in it. The chosen
 * theme is held in the system store, not here, so the buttons show the right one on whichever page
 * they appear.
 */
import {PageWrapper} from '@tamo/common'
import {getSystemStore, useSystemStore} from '@tamo/core/stores'
import {TamoButton, TamoText, TOKEN} from '@tamo/tamo'
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'

/**
 * The keys are the names that the store takes, the values their labels. SwitchTheme derives its
 * ThemeName type from these keys.
 */
export const themes = {default: '默认', blue: '蓝色', orange: '橙色', green: '绿色'}

/** The theme belongs to the host: a press re-colours the whole app. */
export function ThemeSwitch() {
  // Subscribes to the name alone, so other changes in the store don't render the buttons again.
  const current = useSystemStore(state => state.themeName)
  return (
    <View style={styles.themes}>
      {Object.entries(themes).map(([name, label]) => (
        <TamoButton
          key={name}
          size="s"
          type={name === current ? 'primary' : 'default'}
          style={styles.theme}
          onPress={() => getSystemStore().getState().setThemeName(name)}
        >
          {label}
        </TamoButton>
      ))}
    </View>
  )
}

type SamplePageProps = {title: string; children: ReactNode}

/**
 * The theme buttons stand outside the ScrollView and stay put while the cards scroll. With
 * "handled", a button in a card reacts to the first tap even when the keyboard is up.
 */
export function SamplePage({title, children}: SamplePageProps) {
  return (
    <PageWrapper title={title} theme="light-content">
      <ThemeSwitch />
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
    </PageWrapper>
  )
}

type SampleProps = {
  name: string
  note?: string
  /** One below the other, each as wide as the card. */
  stacked?: boolean
  children: ReactNode
}

/**
 * Without stacked, the children sit side by side and wrap to a new line. An empty note is treated
 * like a missing one and takes no space.
 */
export function Sample({name, note, stacked = false, children}: SampleProps) {
  return (
    <View style={styles.card}>
      <TamoText semiBold font_size_4>
        {name}
      </TamoText>
      {note ? (
        <TamoText grey_45 font_size_2 style={styles.note}>
          {note}
        </TamoText>
      ) : null}
      <View style={[styles.content, stacked ? styles.stack : styles.row]}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  themes: {
    flexDirection: 'row',
    gap: TOKEN.space_2,
    paddingHorizontal: TOKEN.space_3,
    paddingBottom: TOKEN.space_2,
    backgroundColor: '#fff',
  },
  theme: {flex: 1},
  page: {padding: TOKEN.space_3, gap: TOKEN.space_3},
  card: {padding: TOKEN.space_3, borderRadius: TOKEN.border_radius_m, backgroundColor: '#fff'},
  note: {marginTop: TOKEN.space_1},
  content: {marginTop: TOKEN.space_3, gap: TOKEN.space_3},
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
  stack: {alignItems: 'stretch'},
})
