/*
 * Lays a cover with the loading animation over the parent while `loading` is true, and renders
 * nothing otherwise.
 */
import {cs} from '@tamo/common/styles'
import {LoadingAnimation} from '@tamo/theme/loading-animation'
import {type ColorValue, StyleSheet, View} from 'react-native'

type TamoSmallLoadingProps = {loading?: boolean; backColor?: ColorValue}

/** Veils its parent and takes its presses. */
export function TamoSmallLoading({loading, backColor = 'rgba(255, 255, 255, 0.8)'}: TamoSmallLoadingProps) {
  if (!loading) return null
  return (
    <View style={[styles.cover, cs.c, {backgroundColor: backColor}]}>
      <View style={[cs.loadingBox, cs.c]}>
        <LoadingAnimation />
      </View>
    </View>
  )
}

/**
 * The absolute fill keeps the cover out of the layout, so siblings don't move when it appears.
 */
const styles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, zIndex: 99},
})
