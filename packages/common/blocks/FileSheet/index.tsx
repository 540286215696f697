import {whichPhone} from '@tamo/phone/device'
import {TamoButton} from '@tamo/tamo/button'
import {colors} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {ProModal} from '../../components/ProModal'
import {WebPageBody} from '../WebPageBody'

export type FileSheetProps = {
  /** The sheet is open while there is one. */
  url?: string
  onClose: () => void
}

/** A web view for an address that may be a video. */
export const WebFile = ({url}: {url: string}) => (
  <WebPageBody
    url={url}
    native={{
      allowsInlineMediaPlayback: true,
      mediaPlaybackRequiresUserAction: whichPhone() === 'ios',
    }}
  />
)

/** A file over the whole screen: in a web view, unless the children show it. */
export function FileSheet({url, onClose, children}: FileSheetProps & {children?: ReactNode}) {
  const {top} = useSafeAreaInsets()
  return (
    <ProModal visible={Boolean(url)} animationType="slide" onRequestClose={() => onClose()}>
      <View style={[styles.sheet, {paddingTop: top}]}>
        <View style={styles.file}>{url ? (children ?? <WebFile url={url} />) : null}</View>
        <View style={styles.foot}>
          <TamoButton type="primary" onPress={() => onClose()}>
            关闭
          </TamoButton>
        </View>
      </View>
    </ProModal>
  )
}

const styles = StyleSheet.create({
  sheet: {flex: 1, backgroundColor: colors.white},
  file: {flex: 1, backgroundColor: TOKEN.bg},
  foot: {height: 100, paddingHorizontal: TOKEN.space_4, paddingTop: TOKEN.space_3},
})
