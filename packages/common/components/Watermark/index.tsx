import {authModel} from '@tamo/core/session'
import {colors} from '@tamo/theme/constants'
import {StyleSheet, Text, type TextStyle, useWindowDimensions, View} from 'react-native'

type WatermarkProps = {
  /** By default the name of who is signed in and the last digits of their phone number. */
  watermark?: string
  watermarkTextStyle?: TextStyle
  zIndex?: number
}

const tiles = Array.from({length: 15}, (_, place) => `watermark_item${place}`)

/** Faint text over a screen, so that a photo or screenshot of it tells whose phone it was. */
export function Watermark({watermark, watermarkTextStyle, zIndex = 1000}: WatermarkProps) {
  const user = authModel.use(state => state.userInfos)
  const {width} = useWindowDimensions()
  if (!user?.tel) return null

  const text = watermark ?? [user.name, user.tel.slice(-4)].filter(Boolean).join(' ')
  if (typeof text !== 'string' || !text) return null

  return (
    <View style={[styles.layer, {zIndex, width: width + 100}]} pointerEvents="none" aria-hidden>
      {tiles.map(tile => (
        <View key={tile} style={styles.tile}>
          <Text style={[styles.text, watermarkTextStyle]}>{`${text} `}</Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 20,
    right: 0,
    bottom: 0,
    left: 0,
    marginRight: 40,
    flexDirection: 'row',
    flexWrap: 'wrap',
    overflow: 'hidden',
    backgroundColor: 'transparent',
  },
  tile: {
    margin: 75,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'transparent',
    transform: [{rotate: '-15deg'}],
  },
  text: {color: colors.textGrey, fontSize: 14, opacity: 0.24},
})
