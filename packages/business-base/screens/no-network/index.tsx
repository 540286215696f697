import {StackActions, useNavigation, useRoute} from '@react-navigation/native'
import {EmptyBox} from '@tamo/common/components/EmptyBox'
import {network} from '@tamo/phone/network'
import {TamoButton} from '@tamo/tamo/button'
import {TOKEN} from '@tamo/theme/foundation'
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {NoNetworkPicture} from './NoNetworkPicture'

/** Stands over a screen that asked for data in vain, until the network is back. */
export function NoNetWork() {
  const navigation = useNavigation()
  const {key} = useRoute()

  useEffect(
    () =>
      network.listen(connected => {
        // Names the page: another one may have been opened over it.
        if (connected) navigation.dispatch(stack => ({...StackActions.pop(), source: key, target: stack.key}))
      }),
    [navigation, key],
  )

  return (
    <View style={styles.page}>
      <EmptyBox source={<NoNetworkPicture />} tips="网络中断">
        <TamoButton size="s" square type="ghost" style={styles.button} onPress={network.openSettings}>
          去检查网络
        </TamoButton>
      </EmptyBox>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: TOKEN.bg},
  button: {marginTop: TOKEN.space_3},
})
