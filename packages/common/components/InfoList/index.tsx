/*
 * Renders a line with a title and a text, by default the name of the signed-in person, beside an
 * optional component of the caller's. On iOS an empty strip 20 high follows, unless `hiddenBottom`
 * is set.
 */
import {authModel} from '@tamo/core/session'
import {whichPhone} from '@tamo/phone/device'
import {colors} from '@tamo/theme/constants'
import type {ComponentType, ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'

type InfoListProps = {
  Content?: ComponentType
  hiddenBottom?: boolean
  /** In the place of the person who is signed in. */
  otherData?: {title?: string | null; text?: ReactNode} | null
}

/** A line of information at the foot of a page. */
export function InfoList({Content, hiddenBottom = false, otherData}: InfoListProps) {
  // Read even when `otherData` is used, since a hook has to run on every render.
  const name = authModel.use(state => state.userInfos.name)
  // `otherData` replaces the default as a whole: with only `text` given, nothing stands before the
  // colon.
  const {title, text} = otherData ?? {title: '当前用户', text: name}
  return (
    <>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.title}>
          {title}：<Text style={styles.text}>{text}</Text>
        </Text>
        {Content ? <Content /> : null}
      </View>
      {whichPhone() === 'ios' && !hiddenBottom ? <View style={styles.gutter} /> : null}
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: colors.bgf0,
    backgroundColor: colors.white,
  },
  title: {flexShrink: 1, color: '#333', fontSize: 13},
  text: {color: colors.primary},
  gutter: {height: 20, backgroundColor: colors.white},
})
