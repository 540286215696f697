import {isOfKind} from '@tamo/core/file-kinds'
import {savePicture} from '@tamo/core/media'
import {recordsIn, textIn} from '@tamo/core/utilities'
import {useState} from 'react'
import {ActionSheet} from '../ActionSheet'
import {footerOf, ImagesModal} from '../Images/ImagesModal'

export type GalleryEntry = {url: string /** Shown in the place of `url`. */; ref_img?: string | null}

type GalleryProps = {url: string; urlList?: GalleryEntry[] | null; onClose(): void}

/** The pictures of a list, or `url` alone where it has none. A long press offers to save one. */
export function Gallery({url, urlList, onClose}: GalleryProps) {
  const [offered, setOffered] = useState<string>()
  const listed = recordsIn(urlList).filter(entry => isOfKind('previewImage', textIn(entry.url)))
  const entries = listed.length ? listed : [{url}]
  const start = entries.findIndex(entry => entry.url === url)
  return (
    <ImagesModal
      visible
      animationType="slide"
      images={entries.map(entry => ({uri: textIn(entry.ref_img) || entry.url}))}
      imageIndex={Math.max(0, start)}
      FooterComponent={footerOf(entries.length)}
      onRequestClose={onClose}
      onTap={onClose}
      onSwipeDown={onClose}
      onLongPress={({uri}) => setOffered(uri)}
    >
      {offered ? (
        <ActionSheet
          open
          hiddenHeader
          showCancel
          showSafeBottom
          lists={[{label: '保存到相册'}]}
          // It tells the person of a failure itself.
          onChange={() => savePicture(offered).catch(() => {})}
          onClose={() => setOffered(undefined)}
        />
      ) : null}
    </ImagesModal>
  )
}
