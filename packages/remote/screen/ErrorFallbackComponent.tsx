/*
 * Draws what a person sees in place of a remote screen or widget that failed, and logs the error.
 * The same parts serve a whole page and a card, where the styles for a slot shrink them and the
 * sign and the note are left out. The button leads through `atFirstTap` to `reload`, which
 * restarts the app, after a question if several pages are open. The loading view uses `slot` too,
 * so a card keeps its least height when loading turns into failure.
 */
import {pagesOverHome} from '@tamo/core/navigation'
import {restartApp} from '@tamo/phone/restart'
import {colors} from '@tamo/theme/constants'
import {atFirstTap} from '@tamo/theme/floating'
import {useEffect} from 'react'
import {Alert, Pressable, StyleSheet, Text, View} from 'react-native'

type Props = {
  remoteApp: string
  componentName: string
  error: Error
  resetError?: () => void
  /** One card of a page, not a whole screen. */
  inSlot?: boolean
}

/** Stands in for a widget: about as high as most are, so that the page hardly moves. */
export const slot = {minHeight: 180, padding: 12, borderRadius: 8, backgroundColor: colors.white}

/** Only a fresh start loads the application anew. It takes the pages beneath along. */
function reload() {
  // With 0 or 1 page over the home the restart comes at once. From 2 on, other pages would close
  // as well, so the person decides; cancelling only shuts the question.
  if (pagesOverHome() < 2) return restartApp()
  Alert.alert('重新打开应用', '其他打开的页面也会关闭，未提交的内容会丢失。', [
    {text: '取消'},
    {text: '重新打开', onPress: restartApp},
  ])
}

export function ErrorFallbackComponent({remoteApp, componentName, error, inSlot}: Props) {
  const screen = `${remoteApp}.${componentName}`
  // In an effect, so that drawing again with the same screen and error doesn't log it twice.
  useEffect(() => console.error(`Remote component error [${screen}]:`, error), [screen, error])
  return (
    <View style={[styles.middle, inSlot ? slot : styles.page]}>
      {inSlot ? null : <Text style={styles.sign}>⚠️</Text>}
      <Text style={[styles.title, inSlot && styles.slotTitle]}>应用加载失败</Text>
      <Text style={styles.screen}>{screen}</Text>
      <View style={[styles.panel, inSlot && styles.slotPanel]}>
        <Text numberOfLines={inSlot ? 2 : undefined} style={styles.message}>
          {error.message}
        </Text>
      </View>
      <Pressable
        accessibilityRole="button"
        onPress={() => atFirstTap(reload)}
        style={({pressed}) => [styles.button, inSlot && styles.slotButton, pressed && styles.pressed]}
      >
        <Text style={styles.buttonText}>重新加载</Text>
      </Pressable>
      {inSlot ? null : <Text style={styles.note}>请确保网络连接正常</Text>}
    </View>
  )
}

/**
 * In the style arrays the slot's entries come later and win: the title goes from 18 to 15, the
 * panel's vertical margin from 24 to 12.
 */
const styles = StyleSheet.create({
  middle: {alignItems: 'center', justifyContent: 'center'},
  page: {flex: 1, padding: 24, backgroundColor: '#F4F5F7'},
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
  slotTitle: {marginTop: 0, fontSize: 15},
  slotPanel: {marginVertical: 12, paddingVertical: 6},
  slotButton: {paddingHorizontal: 20, paddingVertical: 6},
})
