import type {ScanResult} from '@tamo/core/codes'
import {later} from '@tamo/core/navigation'
import {colors} from '@tamo/theme/constants'
import {useInView} from '@tamo/theme/floating'
import {useState} from 'react'
import {ActivityIndicator, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {ProModal} from '../../components/ProModal'
import {XIcon} from '../../components/XIcon'

type CodeScannerProps = {
  visible: boolean
  closeSize: number
  /** A trace code that can't be deciphered doesn't close the scanner. */
  skipsUnreadable?: boolean
  /** At most once for each showing, just before `onClose`. */
  onScan(result: ScanResult): void
  onClose(): void
}

const Viewfinder = later(
  async () => (await import('./Viewfinder')).Viewfinder,
  () => <ActivityIndicator size="large" color={colors.white} aria-label="正在打开相机" />,
)

/** The camera over the whole screen, until it has read one code. */
export function CodeScanner({visible, closeSize, skipsUnreadable = false, onScan, onClose}: CodeScannerProps) {
  const {top, left} = useSafeAreaInsets()
  const inView = useInView()
  // A caller that asks for the next code at once may never be seen to have closed the scanner.
  const [round, setRound] = useState(0)

  function finish(result?: ScanResult) {
    try {
      if (result) onScan(result)
    } finally {
      setRound(round + 1)
      onClose()
    }
  }

  return (
    <ProModal visible={visible} animationType="fade" onRequestClose={() => onClose()}>
      <View style={styles.screen}>
        {/* The window stays while it fades or is covered; the camera must not. */}
        {visible && inView && <Viewfinder key={round} skipsUnreadable={skipsUnreadable} onDone={finish} />}
        <XIcon
          name="iconClose"
          size={closeSize}
          color={colors.white}
          style={[styles.close, {top: Math.max(top, 50 - ROOM), left: left + 20 - ROOM}]}
          onPress={() => onClose()}
        />
      </View>
    </ProModal>
  )
}

/** Around the close icon, for the finger. */
const ROOM = 10

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000'},
  close: {position: 'absolute', padding: ROOM, borderRadius: 24, backgroundColor: 'rgba(0, 0, 0, 0.35)'},
})
