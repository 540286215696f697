import type {ReactNode} from 'react'
import {StyleSheet, View, type ViewStyle} from 'react-native'

/** Style entries can be given as properties of their own. */
type XShadowBoxProps = ViewStyle & {children?: ReactNode}

export function XShadowBox({children, ...style}: XShadowBoxProps) {
  return children ? <View style={[styles.box, style]}>{children}</View> : null
}

const styles = StyleSheet.create({
  box: {borderRadius: 5, backgroundColor: '#fff', boxShadow: '0 1px 3px rgba(29, 33, 41, 0.16)'},
})
