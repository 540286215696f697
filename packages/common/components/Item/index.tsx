/*
 * Draws a white card that can be pressed, with an optional gradient, outer title and free content
 * before it. The props that the card doesn't use itself are collected in `header` and passed on to
 * the header, which is drawn only when there is a title. The related parts are also attached to
 * the component, so that a screen can reach them through one import.
 */
import {coverWords} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import {Gradient} from '@tamo/theme/gradient'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {PressBox, type PressBoxProps} from '../../blocks/PressBox'
import {Margin} from '../Margin'
import {ProText} from '../ProText'
import {ItemHeader, type ItemHeaderProps} from './ItemHeader'
import {Info, ItemInfo} from './ItemInfo'
import {ConfirmState, Status} from './Status'

export {ItemHeader} from './ItemHeader'
export {Info, ItemInfo} from './ItemInfo'
export {ConfirmState, Status} from './Status'

type ItemProps = ItemHeaderProps & {
  onPress?: PressBoxProps['onPress']
  containerStyle?: StyleProp<ViewStyle>
  /** A band of the app's blue at the top of the parent, behind the card. */
  showLinearGradient?: boolean
  /**
   * Has an effect only together with `showLinearGradient`.
   */
  linearGradientHeight?: number
  outTitle?: ReactNode
  outRender?: ReactNode
  /** A line under the header. */
  showMargin?: boolean
  children?: ReactNode
}

/** A white card with a header and lines of information. */
export function Item({
  onPress,
  containerStyle,
  showLinearGradient = false,
  linearGradientHeight = 100,
  outTitle,
  outRender,
  showMargin = false,
  children,
  ...header
}: ItemProps) {
  // A fragment, so the absolutely placed gradient is positioned within the parent and not within
  // the card. It has to stay first: what follows is painted over it.
  return (
    <>
      {showLinearGradient && <Gradient colors={fade} style={[styles.gradient, {height: linearGradientHeight}]} />}
      {outTitle ? <ProText style={styles.outTitle}>{outTitle}</ProText> : null}
      {coverWords(outRender)}
      {/* No button: it may hold buttons and fields of its own. */}
      <PressBox
        onPress={onPress}
        accessibilityRole={onPress ? 'link' : undefined}
        style={[styles.card, containerStyle]}
      >
        {header.title ? <ItemHeader {...header} /> : null}
        {showMargin && <Margin style={styles.line} />}
        {coverWords(children)}
      </PressBox>
    </>
  )
}
Item.displayName = 'Item'
// Mind the names: `Item.Info` takes `data` and draws whole rows, while `Item.InfoText` draws a
// single label with its value.
Item.Info = ItemInfo
Item.InfoText = Info
Item.Status = Status
Item.Header = ItemHeader
Item.ConfirmState = ConfirmState

/**
 * Built once outside the component, so each render hands the gradient the same array.
 */
const fade = [colors.primary, 'rgba(242, 243, 245, 1)']

const styles = StyleSheet.create({
  gradient: {position: 'absolute', top: 0, left: 0, width: '100%'},
  outTitle: {marginTop: 14, marginLeft: 14, color: colors.second},
  card: {marginTop: 8, marginHorizontal: 8, padding: 8, borderRadius: 12, backgroundColor: '#fff'},
  line: {marginTop: 10, marginBottom: 5},
})
