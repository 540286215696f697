import {ScrollBox} from '@tamo/theme/scroll-box'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'

type AlertBodyProps = {style?: StyleProp<ViewStyle>; children?: ReactNode}

/** For the box of a dialog: it leaves some backdrop, and its body gives way. */
export const withinWindow: ViewStyle = {maxHeight: '80%'}

/** What stands between the title and the buttons of a dialog. A long one scrolls, so that they stay within reach. */
export const AlertBody = ({style = styles.centered, children}: AlertBodyProps) => (
  <ScrollBox contentContainerStyle={style}>{children}</ScrollBox>
)

const styles = StyleSheet.create({centered: {alignItems: 'center'}})
