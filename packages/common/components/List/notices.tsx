/*
 * Supplies the two views that stand in for rows, one while loading and one for an empty result.
 * Both use the same frame, which centres its content across and pushes it down.
 */
import {EmptyPicture} from '@tamo/tamo/empty-box/EmptyPicture'
import {colors} from '@tamo/theme/constants'
import {LoadingAnimation} from '@tamo/theme/loading-animation'
import type {ReactNode} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {ProText} from '../ProText'

function Notice({children}: {children: ReactNode}) {
  // Read by a hook, so the space follows a rotation: in a window 800 high it is at most 240.
  const {height} = useWindowDimensions()
  return (
    <View style={styles.notice}>
      {/* The space above gives way in a low list. */}
      <View style={{flex: 1, maxHeight: height * 0.3}} />
      {children}
    </View>
  )
}

export const LoadingView = () => (
  <Notice>
    <View style={styles.animation}>
      <LoadingAnimation />
    </View>
  </Notice>
)

export const EmptyView = () => (
  <Notice>
    <View style={styles.picture}>
      <EmptyPicture />
    </View>
    <ProText style={styles.text}>暂无数据</ProText>
  </Notice>
)

const styles = StyleSheet.create({
  notice: {flexGrow: 1, alignItems: 'center', paddingBottom: 20},
  animation: {height: 100, justifyContent: 'center'},
  picture: {width: 150, height: 90},
  text: {marginTop: 20, color: colors.textGrey},
})
