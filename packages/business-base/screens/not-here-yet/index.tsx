import {useNavigation} from '@react-navigation/native'
import {EmptyBox} from '@tamo/common/components/EmptyBox'
import {TamoButton} from '@tamo/tamo/button'
import {TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, View} from 'react-native'

/** In the place of a screen that is still to come. */
export function NotHereYet() {
  const navigation = useNavigation()
  return (
    <View style={styles.page}>
      <EmptyBox tips="页面即将上线，敬请期待">
        {navigation.canGoBack() ? (
          <TamoButton type="ghost" size="s" square style={styles.back} onPress={navigation.goBack}>
            返回
          </TamoButton>
        ) : null}
      </EmptyBox>
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: TOKEN.bg}, back: {marginTop: 20}})
