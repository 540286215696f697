/*
 * Draws a coloured header with the person's initial, name and store, all read from the session, so
 * a new `userInfos` redraws it. Whatever the caller passes as `children` shares the row with them.
 */
import {images} from '@tamo/common/assets'
import {authModel} from '@tamo/core/session'
import {colors} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {ImageBackground, StyleSheet, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** Who is signed in, and for which store. `children` stand at the end of the line. */
export function PersonHeader({children}: {children?: ReactNode}) {
  // The empty default keeps `name[0]` from failing when the session has no name; the circle is
  // then blank. For 李娜 it shows 李. An account without a store, or with an empty store name, shows
  // its `account` instead.
  const {name = '', account, store} = authModel.use(state => state.userInfos)
  // The picture reaches up behind the status bar, and only the content is moved down: an inset of
  // 44 gives a padding of 64.
  const {top} = useSafeAreaInsets()
  return (
    <ImageBackground source={images.bgMineTop} style={[styles.header, {paddingTop: top + 20}]}>
      <View style={styles.avatar}>
        <Text style={styles.initial}>{name[0]}</Text>
      </View>
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Text numberOfLines={1} style={styles.store}>
          {store?.store_name || account}
        </Text>
      </View>
      {children}
    </ImageBackground>
  )
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingBottom: 20,
    // Without the picture the white texts still need a ground.
    backgroundColor: colors.primary,
  },
  avatar: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors.white,
  },
  initial: {color: colors.primary, fontSize: 20, fontWeight: '600'},
  texts: {flex: 1, marginHorizontal: 12},
  name: {color: colors.white, fontSize: 18, fontWeight: '600', lineHeight: 26},
  store: {color: colors.white, fontSize: 13, lineHeight: 20, opacity: 0.85},
})
