/*
 * Chooses a viewer by type and address, either from the properties while open or from a preview
 * call on the ref. A call for a video or a file that isn't a PDF hands the address on and leaves
 * the overlay's state as it was; any other call stores the content and then shows it. Each viewer
 * closes through leave, which hides the overlay and tells the owner.
 */
import {isOfKind} from '@tamo/core/file-kinds'
import {afterInteractions} from '@tamo/phone/interactions'
import {PushNativeMapManager} from '@tamo/phone/site-map'
import {useFollow, useHeld} from '@tamo/tamo/held'
import {colors} from '@tamo/theme/constants'
import {type Ref, useImperativeHandle} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {WebFile} from '../../blocks/FileSheet'
import {PdfSheet} from '../../blocks/PdfSheet'
import {openOutside} from '../Files/openOutside'
import {CloseButton} from '../Images/CloseButton'
import {ProModal} from '../ProModal'
import {Gallery, type GalleryEntry} from './Gallery'
import {useShown} from './useShown'

export type Previewed = {
  /** "image", "file" or "video"; an address of any other type is shown as a web page. */
  type?: string
  url?: string | null
  urlList?: GalleryEntry[] | null
}

export type TamoPreviewHandle = {open(): void; close(): void; preview(data: Previewed): void}

type TamoPreviewProps = Previewed & {
  open?: boolean
  /** The person has closed it. */
  onClose?: () => void
  ref?: Ref<TamoPreviewHandle>
}

/** Shows pictures, a PDF or a web page. Other documents go to the system, videos to the phone's player. */
export function TamoPreview({open, onClose, ref, ...given}: TamoPreviewProps) {
  const {shown, handle} = useShown(open)
  const [{type, url, urlList}, setContent] = useHeld<Previewed>(given)
  useFollow(JSON.stringify([given.type, given.url, given.urlList]), () => setContent(given))
  const {top, left} = useSafeAreaInsets()

  useImperativeHandle(ref, () => ({
    ...handle,
    preview(data) {
      const {type} = data
      // A missing address becomes an empty string, so the kind check and the outside viewers are
      // given text.
      const url = data.url ?? ''
      if (type === 'file' && !isOfKind('pdf', url)) openOutside(url)
      else if (type === 'video') afterInteractions(() => PushNativeMapManager?.NativeVideoPlayer({url, type}))
      else {
        setContent(data)
        handle.open()
      }
    },
  }))

  // The handle does the hiding because useShown reacts only when open changes; with an owner that
  // keeps open at true, the overlay would otherwise stay up.
  function leave() {
    handle.close()
    onClose?.()
  }

  if (!shown || !type || !url) return null
  // The key remounts the gallery for another address, so a save offer left from the earlier
  // picture is gone.
  if (type === 'image') return <Gallery key={url} url={url} urlList={urlList} onClose={leave} />
  if (type === 'file' && isOfKind('pdf', url)) return <PdfSheet url={url} onClose={leave} />
  return (
    <ProModal visible animationType="slide" onRequestClose={leave}>
      <View style={[styles.bar, {paddingTop: top, paddingLeft: left}]}>
        <CloseButton onPress={leave} />
      </View>
      <View style={styles.page}>
        <WebFile url={url} />
      </View>
    </ProModal>
  )
}

const styles = StyleSheet.create({
  bar: {backgroundColor: '#000'},
  page: {flex: 1, backgroundColor: colors.white},
})
