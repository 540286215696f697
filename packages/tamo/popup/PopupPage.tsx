import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {coverWords} from '../text'
import {PopupHeader, type PopupHeaderProps} from './PopupHeader'

type PopupPageProps = PopupHeaderProps & {style?: StyleProp<ViewStyle>; children?: ReactNode}

/** Fills the popup: a header, and below it all the room for the content. */
export function PopupPage({style, children, ...header}: PopupPageProps) {
  return (
    <View style={styles.page}>
      <PopupHeader {...header} />
      <View style={[styles.body, style]}>{coverWords(children)}</View>
    </View>
  )
}

// With `flex: 1` it would be 0 high on a phone wherever the popup has no height.
const filling: ViewStyle = {flexGrow: 1, flexShrink: 1}

const styles = StyleSheet.create({page: filling, body: filling})
