import {TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {PersonHeader} from './PersonHeader'
import {SignOutButton} from './SignOutButton'

export {PersonHeader} from './PersonHeader'

/** The page in the home drawer. */
export function Mine() {
  const {bottom} = useSafeAreaInsets()
  return (
    <View style={styles.page}>
      <PersonHeader />
      <View style={[styles.signOut, {paddingBottom: bottom + 24}]}>
        <SignOutButton />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'space-between', backgroundColor: TOKEN.bg},
  signOut: {paddingHorizontal: 16},
})
