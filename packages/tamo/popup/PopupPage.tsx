import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {PopupHeader, type PopupHeaderProps} from './PopupHeader'

type PopupPageProps = PopupHeaderProps & {style?: StyleProp<ViewStyle>; children?: ReactNode}

/** Fills the popup: a header, and below it all the room for the content. */
export function PopupPage({style, children, ...header}: PopupPageProps) {
  return (
    <View style={styles.page}>
      <PopupHeader {...header} />
      <View style={[styles.body, style]}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}, body: {flex: 1}})
