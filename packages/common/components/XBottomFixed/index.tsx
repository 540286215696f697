/*
 * Stacks growing content over a footer of its own height, so the footer takes room instead of
 * covering the content. On iOS a white strip of 10 follows below unless `disableIosGutter` is set.
 */
import {whichPhone} from '@tamo/phone/device'
import {colors} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

/** Callers pass these, to no effect. */
type Unread = {safeTop?: boolean; safeBottom?: boolean; footerBg?: string; shadow?: unknown}

type XBottomFixedProps = Unread & {children?: ReactNode; footer?: ReactNode; disableIosGutter?: boolean}

/** A page's content above a footer that stays. */
export function XBottomFixed({children, footer, disableIosGutter = false}: XBottomFixedProps) {
  // The properties of `Unread` are accepted by the type but not taken out here.
  return (
    <View style={styles.fill}>
      <View style={styles.fill}>{children}</View>
      <View style={styles.footer}>{footer}</View>
      {whichPhone() === 'ios' && !disableIosGutter ? <View style={styles.gutter} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  footer: {width: '100%'},
  gutter: {height: 10, backgroundColor: colors.white},
})
