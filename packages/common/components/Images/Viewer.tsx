/*
 * Shows pictures as pages side by side, with paging, zooming, loading and retrying. `Viewer` knows
 * which page is in view and how large the loaded pictures are; `useGestures` turns fingers into
 * animated values, which become the transforms of the pages and of the picture in view. A page
 * turn comes back through `onTurn` and changes `wanted`, from which the next render works out the
 * index. Each `Picture` keeps its own loading state and reports its size upwards, since the limits
 * of zooming depend on it.
 */
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {colors} from '@tamo/theme/constants'
import type {Finger} from '@tamo/theme/dragging'
import {entriesIn, type GivenList, placesIn, rowAt} from '@tamo/theme/entries'
import {type ComponentType, useRef, useState} from 'react'
import {
  ActivityIndicator,
  Animated,
  Image,
  type ImageURISource,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {isCut} from './isCut'
import {useGestures} from './useGestures'
import {fitted, type Size} from './zoom'

export type ViewerProps = {
  images: GivenList<ImageURISource>
  /** Where to start. */
  imageIndex?: number
  FooterComponent?: ComponentType<{imageIndex: number}>
  onTap?(): void
  /**
   * Without it a drag downwards doesn't pull the page along.
   */
  onSwipeDown?(): void
  onLongPress?(image: ImageURISource): void
}

/** Fills the window. Only the picture in view and its two neighbours are loaded. */
export function Viewer({images: given, imageIndex = 0, FooterComponent, onLongPress, ...leaving}: ViewerProps) {
  const images = entriesIn(given)
  const places = placesIn(given)
  const frame = useWindowDimensions()
  const {bottom} = useSafeAreaInsets()
  // Kept even when no such picture exists yet. With `imageIndex` 2 and an empty list `index` is 0;
  // once three pictures are there, it is 2.
  const [wanted, setWanted] = useState(imageIndex)
  // Kept by address, so a picture that comes back into view has its size at once.
  const [sizes, setSizes] = useState<Record<string, Size>>({})
  const count = images.length
  // The outer `max` is for an empty list, where `count - 1` is -1.
  const index = Math.max(0, Math.min(rowAt(places, wanted), count - 1))
  // Until the size is known, the frame itself counts as the drawn size. A picture of 135 × 1500 in
  // a frame of 360 × 800 is drawn 72 × 800.
  const drawn = fitted(sizes[String(images[index]?.uri)], frame)
  const onTurn = (row: number) => setWanted(places[row])
  const {handlers, tap, row, pull, scale, x, y} = useGestures({index, count, frame, drawn, onTurn, ...leaving})
  // `row` lies between two pages during a drag: at 1.25 in a frame 360 wide, page 1 stands at -90
  // and page 2 at 270.
  const at = (place: number) => ({
    transform: [{translateX: Animated.multiply(Animated.subtract(place, row), frame.width)}, {translateY: pull}],
  })
  // The moves stand before the scale, so `x` and `y` are distances in the frame and aren't
  // multiplied by the zoom.
  const zoom = {transform: [{translateX: x}, {translateY: y}, {scale}]}

  return (
    <View style={[styles.viewer, holdsFinger]} {...handlers}>
      {images.map((image, place) =>
        Math.abs(place - index) > 1 ? null : (
          <Animated.View key={`${place} ${image.uri}`} aria-hidden={place !== index} style={[styles.page, at(place)]}>
            <Picture
              image={image}
              name={`第 ${place + 1} 张图片`}
              zoom={place === index ? zoom : undefined}
              onSize={size => setSizes(known => ({...known, [String(image.uri)]: size}))}
              onPress={tap}
              onLongPress={() => onLongPress?.(image)}
            />
          </Animated.View>
        ),
      )}
      {FooterComponent && count > 0 ? (
        <View style={[styles.footer, {bottom}]} pointerEvents="box-none">
          <FooterComponent imageIndex={places[index]} />
        </View>
      ) : null}
    </View>
  )
}

type PictureProps = {
  image: ImageURISource
  name: string
  /** Of the picture in view. */
  zoom?: Animated.WithAnimatedValue<ViewStyle>
  onSize(size: Size): void
  onPress(finger?: Finger): void
  onLongPress(): void
}

/**
 * Without `zoom` this is a neighbour of the page in view: it loads, but takes no presses. A
 * failure removes the image, and a retry mounts it again, which starts a new load.
 */
function Picture({image, name, zoom, onSize, onPress, onLongPress}: PictureProps) {
  // Without an address no load event would come to end the spinner, so it counts as failed from
  // the start.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(image.uri ? 'loading' : 'failed')
  const [cut, setCut] = useState(false)
  const held = useRef(false)
  return (
    <>
      <Pressable
        role="button"
        aria-label={name}
        disabled={!zoom}
        style={styles.filling}
        onPress={({nativeEvent}) => onPress(nativeEvent)}
        onTouchStart={() => {
          // Each touch begins anew, or an earlier long press would swallow the click of this one.
          held.current = false
        }}
        onLongPress={() => {
          held.current = true
          onLongPress()
        }}
        // A browser would click on what the long press has opened under the finger.
        onTouchEnd={event => held.current && event.cancelable && event.preventDefault()}
      >
        {state !== 'failed' && (
          <Animated.View style={[styles.filling, zoom]} pointerEvents="none">
            <Image
              source={image}
              resizeMode="contain"
              style={styles.picture}
              onLoad={({nativeEvent}) => {
                onSize(nativeEvent.source)
                setState('shown')
                // If the full size can't be found out, `cut` stays false and the picture remains
                // as it was loaded.
                isCut(String(image.uri), nativeEvent.source).then(setCut, () => {})
              }}
              onError={() => setState('failed')}
            />
            {/* Android remembers pictures by their address, and would show the small one again. */}
            {cut && zoom ? (
              <Image
                source={{...image, uri: `${image.uri}#`}}
                resizeMethod="none"
                resizeMode="contain"
                style={StyleSheet.absoluteFill}
              />
            ) : null}
          </Animated.View>
        )}
      </Pressable>
      <View style={styles.notice} pointerEvents="box-none">
        {state === 'loading' && <ActivityIndicator size="large" color={colors.white} />}
        {state === 'failed' && (
          <>
            <TamoIconfontNew name="tupian" size={48} color={grey} />
            <Text style={styles.failed}>图片加载失败</Text>
            {image.uri ? (
              <Pressable role="button" disabled={!zoom} style={styles.retry} onPress={() => setState('loading')}>
                <Text style={styles.retryText}>重试</Text>
              </Pressable>
            ) : null}
          </>
        )}
      </View>
    </>
  )
}

const grey = '#A9AEB8'
// A browser would zoom the whole app.
const holdsFinger = {touchAction: 'none'} as ViewStyle

/**
 * The pages lie on top of each other, and only their transforms set them side by side. `overflow`
 * on a page keeps a zoomed picture from covering its neighbours.
 */
const styles = StyleSheet.create({
  viewer: {flex: 1, overflow: 'hidden'},
  filling: {flex: 1},
  page: {position: 'absolute', inset: 0, overflow: 'hidden'},
  picture: {width: '100%', height: '100%'},
  notice: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', gap: 12},
  failed: {color: grey, fontSize: 14},
  retry: {paddingHorizontal: 20, paddingVertical: 6, borderWidth: 1, borderColor: grey, borderRadius: 4},
  retryText: {color: colors.white, fontSize: 14},
  footer: {position: 'absolute', left: 0, right: 0},
})
