/*
 * Draws a row with a round initial, the name and the store of the signed-in user, read from the
 * session's userInfos. Without a store name the account takes its place.
 */
import {authModel} from '@tamo/core/session'
import {colors} from '@tamo/theme/constants'
import {StyleSheet, Text, View} from 'react-native'

/** Who is signed in, and for which store. */
export function PersonCard() {
  // The default lets name[0] be read before there is a name: ''[0] is undefined, and the circle
  // stays empty.
  const {name = '', account, store} = authModel.use(state => state.userInfos)
  return (
    <View style={styles.row}>
      <View style={styles.avatar}>
        <Text style={styles.initial}>{name[0]}</Text>
      </View>
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Text numberOfLines={1} style={styles.store}>
          {store?.store_name || account}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  avatar: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors.bgdfef,
  },
  initial: {color: colors.primary, fontSize: 20, fontWeight: '600'},
  texts: {flex: 1, marginLeft: 12},
  name: {color: colors.black, fontSize: 18, fontWeight: '600', lineHeight: 26},
  store: {color: colors.textGrey, fontSize: 13, lineHeight: 20},
})
