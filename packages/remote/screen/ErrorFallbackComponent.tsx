import {restartApp} from '@tamo/phone/restart'
import {colors} from '@tamo/theme/constants'
import {useEffect} from 'react'
import {Pressable, StyleSheet, Text, View} from 'react-native'

type Props = {remoteApp: string; componentName: string; error: Error; resetError?: () => void}

export function ErrorFallbackComponent({remoteApp, componentName, error}: Props) {
  const screen = `${remoteApp}.${componentName}`
  useEffect(() => console.error(`Remote component error [${screen}]:`, error), [screen, error])
  return (
    <View style={styles.page}>
      <Text style={styles.sign}>⚠️</Text>
      <Text style={styles.title}>应用加载失败</Text>
      <Text style={styles.screen}>{screen}</Text>
      <View style={styles.panel}>
        <Text style={styles.message}>{error.message}</Text>
      </View>
      <Pressable
        accessibilityRole="button"
        onPress={restartApp}
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={styles.buttonText}>重新加载</Text>
      </Pressable>
      <Text style={styles.note}>请确保网络连接正常</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: '#F4F5F7'},
  sign: {fontSize: 48, lineHeight: 60},
  title: {marginTop: 12, color: colors.black, fontSize: 18, fontWeight: '600'},
  screen: {marginTop: 8, color: colors.textGrey, fontSize: 13},
  panel: {
    alignSelf: 'stretch',
    marginVertical: 24,
    padding: 12,
    borderLeftWidth: 3,
    borderLeftColor: colors.danger,
    borderRadius: 4,
    backgroundColor: colors.dangerbg,
  },
  message: {color: colors.danger, fontSize: 14, lineHeight: 20},
  button: {paddingHorizontal: 32, paddingVertical: 11, borderRadius: 22, backgroundColor: colors.primary},
  pressed: {opacity: 0.7},
  buttonText: {color: colors.white, fontSize: 15, fontWeight: '500'},
  note: {marginTop: 16, color: colors.textGrey, fontSize: 12},
})
