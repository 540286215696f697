import {authModel} from '@tamo/core/session'
import {emit} from '@tamo/phone/events'
import {colors} from '@tamo/theme/constants'
import {Pressable, StyleSheet, Text, View} from 'react-native'

export function HomeScreen() {
  const {name, store} = authModel.use(state => state.userInfos)
  return (
    <View style={styles.page}>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.store}>{store?.store_name}</Text>
      <Pressable
        accessibilityRole="button"
        onPress={() => emit('logOut')}
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={styles.buttonText}>退出登录</Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F4F5F7'},
  name: {color: colors.black, fontSize: 22, fontWeight: '600'},
  store: {marginTop: 8, color: colors.textGrey, fontSize: 14},
  button: {marginTop: 40, paddingHorizontal: 28, paddingVertical: 10, borderRadius: 20, backgroundColor: colors.white},
  pressed: {opacity: 0.7},
  buttonText: {color: colors.black, fontSize: 14},
})
