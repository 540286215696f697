import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {PersonCard} from './PersonCard'
import {SignOutButton} from './SignOutButton'

export {PersonCard} from './PersonCard'
export {SignOutButton} from './SignOutButton'

/** The page in the home drawer. */
export function Mine() {
  const {top, bottom} = useSafeAreaInsets()
  return (
    <View style={[styles.page, {paddingTop: top + 24, paddingBottom: bottom + 24}]}>
      <PersonCard />
      <SignOutButton />
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'space-between', paddingHorizontal: 16, backgroundColor: '#F4F5F7'},
})
