/*
 * Draws a loading animation, with an optional line of text under it, centred over the parent's
 * whole area. It draws nothing while `loading` is false or missing.
 */
import {cs} from '@tamo/common/styles'
import {LoadingAnimation} from '@tamo/theme/loading-animation'
import {StyleSheet, View} from 'react-native'
import {XText} from '../XText'

type XLoadingProps = {loading?: boolean; text?: string}

/** Covers its parent; the app-wide overlay is `Loading`. */
export function XLoading({loading, text}: XLoadingProps) {
  if (!loading) return null
  return (
    <View style={styles.cover}>
      <View style={[cs.loadingBox, cs.c]}>
        <LoadingAnimation />
      </View>
      <XText primary style={styles.text}>
        {text}
      </XText>
    </View>
  )
}

/**
 * Absolute placing keeps the cover out of the layout's flow, and without a background it leaves
 * what lies beneath visible.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 99,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: {paddingHorizontal: 16, textAlign: 'center'},
})
