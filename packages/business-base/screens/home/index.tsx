import {DrawerActions, useNavigation} from '@react-navigation/native'
import bundlePreloader from '@tamo/remote/preloader'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {colors} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import {useEffect} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {TabNotHereYet} from '../not-here-yet'
import {PersonHeader} from './PersonHeader'

export {NotHereYet as ComponentCenterScreen, NotHereYet as CustomModuleScreen} from '../not-here-yet'

export function Home() {
  const navigation = useNavigation()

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
        style={({pressed}) => pressed && styles.pressed}
      >
        <PersonHeader>
          <TamoIconfontNew name="youjiantou" size={16} color={colors.white} />
        </PersonHeader>
      </Pressable>
      <TabNotHereYet />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: TOKEN.bg}, pressed: {opacity: 0.9}})
