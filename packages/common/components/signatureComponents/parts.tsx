/*
 * Holds the frame that the signature pages share: a scrolling page with a heading, cards stacked
 * in it, and lists of lines inside the cards. The spacing between children comes from `gap` in the
 * styles, so the children need no margins.
 */
import {TamoText} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'

type Titled = {title: string; children: ReactNode}

export const DemoPage = ({title, subtitle, children}: Titled & {subtitle?: string}) => (
  <ScrollView contentContainerStyle={styles.page}>
    <View style={styles.head}>
      <TamoText semiBold font_size_8>
        {title}
      </TamoText>
      {subtitle ? <TamoText grey_45>{subtitle}</TamoText> : null}
    </View>
    {children}
  </ScrollView>
)

export const DemoCard = ({title, children}: Titled) => (
  <View style={styles.card}>
    <TamoText semiBold font_size_6>
      {title}
    </TamoText>
    {children}
  </View>
)

/**
 * The text of a line is its key, so no two lines of one list may be equal. Numbers start at 1:
 * place 0 gives “1.”, and without `numbered` each line gets a bullet.
 */
export const Lines = ({lines, numbered}: {lines: string[]; numbered?: boolean}) => (
  <View style={styles.lines}>
    {lines.map((line, place) => (
      <TamoText key={line} grey_7>
        {`${numbered ? `${place + 1}.` : '•'} ${line}`}
      </TamoText>
    ))}
  </View>
)

const styles = StyleSheet.create({
  page: {padding: TOKEN.space_3, gap: TOKEN.space_3},
  head: {alignItems: 'center', gap: TOKEN.space_1, paddingVertical: TOKEN.space_2},
  card: {
    padding: TOKEN.space_3,
    gap: TOKEN.space_3,
    borderRadius: TOKEN.border_radius_m,
    backgroundColor: colors.white,
  },
  lines: {gap: TOKEN.space_1},
})
