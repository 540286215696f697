import {StackActions, useNavigation, useRoute} from '@react-navigation/native'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {network} from '@tamo/phone/network'
import {TamoButton} from '@tamo/tamo/button'
import {EmptyBox} from '@tamo/tamo/empty-box'
import {NoNetworkPicture} from '@tamo/tamo/empty-box/NoNetworkPicture'
import {TOKEN} from '@tamo/theme/foundation'
import {useEffect} from 'react'
import {StyleSheet} from 'react-native'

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
    <PageWrapper title="网络异常">
      <EmptyBox source={<NoNetworkPicture />} tips="网络中断">
        <TamoButton size="s" square type="ghost" style={styles.button} onPress={network.openSettings}>
          去检查网络
        </TamoButton>
      </EmptyBox>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  button: {marginTop: TOKEN.space_3},
})
