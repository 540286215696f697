import {DrawerActions, useNavigation} from '@react-navigation/native'
import bundlePreloader from '@tamo/remote/preloader'
import {colors} from '@tamo/theme/constants'
import {useEffect} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {NotHereYet} from '../not-here-yet'
import {PersonCard, SignOutButton} from '../profile'

export {NotHereYet as ComponentCenterScreen, NotHereYet as CustomModuleScreen} from '../not-here-yet'

export function Home() {
  const navigation = useNavigation()
  const {top} = useSafeAreaInsets()

  useEffect(() => {
    const timer = setTimeout(() => bundlePreloader.preloadEssentialApps(), 1000)
    return () => clearTimeout(timer)
  }, [])

  return (
    <View style={styles.page}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="我的"
        onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
        style={({pressed}) => [styles.person, {paddingTop: top + 16}, pressed && styles.pressed]}
      >
        <PersonCard />
      </Pressable>
      <NotHereYet />
      <View style={styles.signOut}>
        <SignOutButton />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#F4F5F7'},
  person: {paddingHorizontal: 16, paddingBottom: 16, backgroundColor: colors.white},
  pressed: {backgroundColor: colors.greyBg},
  signOut: {margin: 16},
})
