import {TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

type ShadowFooterProps = {
  shadow?: boolean
  /** Without its children it is as high as the phone's bottom edge needs. */
  show?: boolean
  style?: StyleProp<ViewStyle>
  onLayout?: (event: LayoutChangeEvent) => void
  children?: ReactNode
}

/** The foot of a page, set off by a soft shadow. */
export function ShadowFooter({shadow = true, show = true, style, onLayout, children}: ShadowFooterProps) {
  const {bottom} = useSafeAreaInsets()
  const space = show ? TOKEN.space_3 : 0
  return (
    <View style={[styles.footer, shadow && styles.shadow]}>
      <View style={[styles.content, {paddingTop: space, paddingBottom: bottom + space}, style]} onLayout={onLayout}>
        {show ? children : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  footer: {width: '100%'},
  shadow: {boxShadow: '0 -4px 4px rgba(0, 0, 0, 0.04)'},
  content: {paddingHorizontal: TOKEN.space_4, backgroundColor: '#fff'},
})
