import {references} from '@tamo/common/assets/references'
import {viewerPictures} from '@tamo/common/assets/viewerPictures'
import {isOfKind} from '@tamo/core/file-kinds'
import {whichPhone} from '@tamo/phone/device'
import {useState} from 'react'
import {Image, type ImageProps, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native'
import {FileSheet} from '../../blocks/FileSheet'
import {PdfSheet} from '../../blocks/PdfSheet'
import {openOutside} from '../Files/openOutside'
import {computeSize, type WantedSize} from './computeSize'

const pictures = references(viewerPictures)

export type ResizeImageProps = Omit<ImageProps, 'source'> &
  WantedSize & {
    /** An application's own picture is a number on phones, and an address in the browser. */
    source?: ImageProps['source'] | {uri?: string | null} | string | null
    onPress?: () => void
    /** The address of the file that the picture stands for. */
    filePath?: string | null
  }

/** A picture at a given width or height, in its own proportions. */
export function ResizeImage({source, ...props}: ResizeImageProps) {
  if (!source) return <RenderEmptyImage />
  // Phones draw no bare address.
  if (typeof source === 'string') return <Sized key={source} source={{uri: source}} uri="" {...props} />
  if (typeof source === 'number') return <Sized key={source} source={source} uri="" {...props} />
  const uri = !Array.isArray(source) && source.uri
  return uri ? <Sized key={uri} source={source as ImageProps['source']} uri={uri} {...props} /> : <RenderEmptyImage />
}

function Sized({
  uri,
  width,
  height,
  fitable,
  onPress,
  filePath: given,
  style,
  ...image
}: ResizeImageProps & ImageProps & {uri: string}) {
  const filePath = given ?? ''
  const isOffice = Boolean(filePath) && isOfKind('office', filePath)
  const isPdf = isOffice && isOfKind('pdf', filePath)
  const [otherFile] = useState(
    Boolean(filePath) && !isOffice && !isOfKind('sizedImage', uri) && !isOfKind('vector', uri),
  )
  const [loaded, setLoaded] = useState<{width: number; height: number}>()
  const [failed, setFailed] = useState(false)
  const [previewing, setPreviewing] = useState(false)

  // Only an iPhone's web view shows documents.
  const preview = () => (isPdf || whichPhone() === 'ios' ? setPreviewing(true) : openOutside(filePath))
  const Sheet = isPdf ? PdfSheet : FileSheet

  function picture() {
    if (otherFile) return <RenderEmptyImage style={style} onPress={preview} />
    if (failed) return <RenderEmptyImage style={style} />
    return (
      <View>
        <Pressable
          role={onPress && 'button'}
          aria-label={onPress && '查看图片'}
          accessible={Boolean(onPress)}
          tabIndex={onPress ? 0 : -1}
          onPress={() => onPress?.()}
        >
          <Image
            // Android shrinks a photo once, to the size at which it is drawn first.
            key={`${width} ${height}`}
            resizeMethod="resize"
            resizeMode="contain"
            {...image}
            style={[style, computeSize({width, height, fitable}, loaded)]}
            onLoad={({nativeEvent}) => setLoaded(loaded ?? nativeEvent.source)}
            onLoadEnd={undefined}
            onError={() => setFailed(true)}
          />
        </Pressable>
        {isOffice && (
          <Pressable role="button" aria-label="预览文件" style={styles.corner} onPress={preview}>
            <Image source={isPdf ? pictures.pdfMark : pictures.documentMark} style={styles.mark} />
          </Pressable>
        )}
      </View>
    )
  }

  return (
    <>
      {picture()}
      {previewing && <Sheet url={filePath} onClose={() => setPreviewing(false)} />}
    </>
  )
}

/** In the place of a picture; with `onPress`, of a file that can't be drawn. */
function RenderEmptyImage({style, onPress}: {style?: StyleProp<ViewStyle>; onPress?: () => void}) {
  return (
    <Pressable role={onPress && 'button'} disabled={!onPress} style={[styles.placeholder, style]} onPress={onPress}>
      <View style={styles.box}>
        <Image
          source={onPress ? pictures.otherFile : pictures.noPicture}
          style={onPress ? styles.otherFile : styles.empty}
        />
        <Text style={styles.text}>{onPress ? '文件无法预览，请点击下载' : '未上传'}</Text>
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  corner: {position: 'absolute', top: 0, right: 0, padding: 10},
  mark: {width: 20, height: 25},
  // With `flex: 1` it would be 0 high on a phone wherever its parent has no height.
  placeholder: {flexGrow: 1, flexShrink: 1},
  box: {width: '100%', height: 170, alignItems: 'center', justifyContent: 'center', gap: 6, backgroundColor: '#F2F3F5'},
  empty: {width: 36, height: 36},
  otherFile: {width: 30, height: 36, marginBottom: 9},
  text: {paddingHorizontal: 8, color: '#86909c', fontSize: 14, fontWeight: '400', textAlign: 'center'},
})
