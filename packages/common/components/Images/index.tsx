/*
 * Shows thumbnails and opens the viewer on a press, either as a ready strip or loose for the
 * caller to arrange. Both forms get their viewer and thumbnails from `useGallery`, which holds the
 * state that links them: whether the viewer is open, and at which picture. A press sets both, and
 * closing changes only the first.
 */
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {useState} from 'react'
import {
  Image,
  type ImageStyle,
  Pressable,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import {footerOf, ImagesModal, type ImagesModalProps} from './ImagesModal'

export {ImageFooter, ImagesModal} from './ImagesModal'

type ImageModalProps = {
  /** The addresses of the pictures. */
  data?: GivenList<string>
  /** For the viewer, over what is set here. */
  imagesModalProps?: Partial<ImagesModalProps>
  /** Of each thumbnail. */
  imageStyle?: StyleProp<ImageStyle>
}

type ImagesProps = ImageModalProps & {
  style?: StyleProp<ViewStyle>
  scrollProps?: ScrollViewProps
  /** Of the row that scrolls. */
  imageContainerStyle?: StyleProp<ViewStyle>
}

function useGallery({data: given, imagesModalProps, imageStyle}: ImageModalProps) {
  const [view, setView] = useState({visible: false, imageIndex: 0})
  const close = () => setView({...view, visible: false})
  const data = entriesIn(given)
  // Closing here sets state during the render, so the check on `visible` is needed to keep it from
  // repeating without end.
  if (!data.length) {
    // Otherwise the next pictures would open the viewer by themselves.
    if (view.visible) close()
    // Both components then render nothing, not even an empty strip.
    return undefined
  }
  // `imagesModalProps` is spread last: an `onRequestClose` in it takes the place of `close`, and a
  // `FooterComponent` that of the counter.
  return {
    viewer: (
      <ImagesModal
        images={data.map(uri => ({uri}))}
        {...view}
        onRequestClose={close}
        FooterComponent={footerOf(data.length)}
        {...imagesModalProps}
      />
    ),
    thumbnails: data.map((uri, imageIndex) => (
      <Pressable
        key={`${imageIndex} ${uri}`}
        role="button"
        aria-label={`查看第 ${imageIndex + 1} 张图片`}
        onPress={() => setView({visible: true, imageIndex})}
      >
        <Thumbnail uri={uri} style={imageStyle} />
      </Pressable>
    )),
  }
}

function Thumbnail({uri, style}: {uri: string; style: StyleProp<ImageStyle>}) {
  // An empty address counts as failed from the start. The state needs no reset for another
  // address, since the key in `useGallery` contains the address and a new one mounts a new
  // thumbnail.
  const [failed, setFailed] = useState(!uri)
  if (!failed) {
    return (
      <Image source={{uri}} resizeMethod="resize" resizeMode="cover" style={style} onError={() => setFailed(true)} />
    )
  }
  return (
    <View style={[styles.failed, style]}>
      <TamoIconfontNew name="tupian" size={24} color="#C9CDD4" />
    </View>
  )
}

/** Thumbnails in the caller's own layout; a press opens the viewer at that picture. */
export function ImageModal(props: ImageModalProps) {
  const gallery = useGallery(props)
  if (!gallery) return null
  return (
    <>
      {gallery.viewer}
      {gallery.thumbnails}
    </>
  )
}

/** A strip of thumbnails; a press opens the viewer at that picture. */
export default function Images({style, scrollProps, imageContainerStyle, imageStyle, ...props}: ImagesProps) {
  // The caller's style comes second, so it can override the size of 60 × 60.
  const gallery = useGallery({...props, imageStyle: [styles.thumbnail, imageStyle]})
  if (!gallery) return null
  return (
    <View style={[styles.strip, style]}>
      {gallery.viewer}
      <ScrollView horizontal style={styles.strip} {...scrollProps}>
        <View style={[styles.row, imageContainerStyle]}>{gallery.thumbnails}</View>
      </ScrollView>
    </View>
  )
}

/**
 * The height of 80 holds a thumbnail of 60 with 10 above and below it, so the two have to change
 * together.
 */
const styles = StyleSheet.create({
  strip: {height: 80},
  row: {flexDirection: 'row', paddingVertical: 10},
  thumbnail: {width: 60, height: 60, marginLeft: 10},
  failed: {alignItems: 'center', justifyContent: 'center', backgroundColor: '#F2F3F5'},
})
