/*
 * Shows a sheet with one line for each map app the phone is offered, and a cancel line. A pick
 * copies the address, closes the sheet, starts opening the app and calls onSelect without waiting
 * for the outcome. The sheet keeps no state of its own: its owner passes visible and is asked
 * through setVisible to hide it.
 */
import {clipboard} from '@tamo/phone/clipboard'
import {whichPhone} from '@tamo/phone/device'
import {links} from '@tamo/phone/links'
import {mapApps} from '@tamo/phone/map-apps'
import {colors, touchOpacity} from '@tamo/theme/constants'
import {SafeAreaBottomView} from '@tamo/theme/safe-area'
import {type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle} from 'react-native'
import {BottomUp} from '../BottomUp'
import {XText} from '../XText'
import {type MapChoice, mapChoices, type Place} from './maps'

export type ActionSelectProps = Place & {
  visible: boolean
  setVisible: (visible: boolean) => void
  /** Called at once, whether or not the app is there. */
  onSelect?: (value: MapChoice['value']) => void
  /** Of the sheet's box. */
  containerStyle?: StyleProp<ViewStyle>
}

/** The sheet of map apps. A pick opens the place in that app, or the page where the app can be had. */
export function ActionSelect({visible, setVisible, onSelect, containerStyle, ...place}: ActionSelectProps) {
  const phone = whichPhone()
  const close = () => setVisible(false)

  const pick = ({value, link, downloadPage}: MapChoice) => {
    clipboard.copy(String(place.pointLocation ?? ''))
    close()
    // A failed open leads to the download page. A choice without one, like the Apple map, passes
    // its error on, so the last catch logs this case as well as a page that fails to open.
    mapApps
      .open(link)
      .catch(error => (downloadPage ? links.open(downloadPage) : Promise.reject(error)))
      .catch(() => console.warn(`the map app ${value} could not be opened`))
    onSelect?.(value)
  }

  // On iOS the sheet holds four lines and the strip, on Android three lines, and its percent
  // differs accordingly.
  return (
    <BottomUp
      isVisible={visible}
      onBackdropPress={close}
      percent={phone === 'ios' ? 0.3 : 0.26}
      boxStyle={[styles.box, containerStyle]}
    >
      {mapChoices(phone, place).map(choice => (
        <Line key={choice.value} label={choice.label} style={styles.choice} onPress={() => pick(choice)} />
      ))}
      <Line label="取消" style={styles.cancel} onPress={close} />
      {/* On Android every sheet stands above the navigation keys. */}
      {phone === 'ios' ? <SafeAreaBottomView style={styles.strip} /> : null}
    </BottomUp>
  )
}

const Line = ({label, style, onPress}: {label: string; style: ViewStyle; onPress: () => void}) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={touchOpacity}
    style={[styles.line, style]}
    onPress={onPress}
  >
    <XText>{label}</XText>
  </TouchableOpacity>
)

/**
 * With a flex of 1 the lines, cancel included, share the height left to them equally.
 */
const styles = StyleSheet.create({
  box: {paddingHorizontal: 0, paddingVertical: 0, backgroundColor: '#F4F4F4'},
  line: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white},
  choice: {borderBottomWidth: 0.5, borderBottomColor: '#E5E6EA'},
  cancel: {marginTop: 10},
  strip: {backgroundColor: colors.white},
})
