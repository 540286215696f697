/*
 * Draws a dialog inside a window that `show` opens and closes: an optional picture across the top
 * edge, the body, then a row of up to two buttons. It holds no state of its own; a press calls the
 * owner's handler and nothing else.
 */
import {once} from '@tamo/theme/floating'
import type {ReactNode} from 'react'
import {type DimensionValue, Image, type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {AlertBody, withinWindow} from '../../blocks/openAlert/AlertBody'
import {RisingWindow} from '../../blocks/RisingWindow'
import {XButton} from '../XButton'

export type PictureModalProps = {
  show?: boolean
  size?: 'lg'
  /** In the place of the width that goes with the size. */
  modalWidth?: DimensionValue
  /** A button shows only when it has a handler. The owner closes the dialog by `show`. */
  onCancel?: () => void
  /**
   * Wrapped in `once` when the button is drawn, while `onCancel` is passed on as it is.
   */
  onConfirm?: () => void
  children?: ReactNode
}

export function PictureModal({
  show = false,
  size,
  modalWidth,
  onCancel,
  onConfirm,
  children,
  picture,
}: PictureModalProps & {picture?: ImageSourcePropType}) {
  // The size sets the width and the gap between the buttons: 86% and 16 for 'lg', otherwise 75%
  // and 24. `modalWidth` replaces the width alone.
  const large = size === 'lg'
  return (
    <RisingWindow visible={show}>
      <View style={[styles.box, withinWindow, {width: modalWidth ?? (large ? '86%' : '75%')}]}>
        {picture ? (
          <Image style={styles.picture} source={picture} resizeMode="contain" accessibilityLabel="模态框标题" />
        ) : null}
        <AlertBody>{children}</AlertBody>
        {onCancel || onConfirm ? (
          <View style={[styles.buttons, {gap: large ? 16 : 24}]}>
            {onCancel ? (
              <XButton flex={1} margin={0} colorScheme="secondary" rounded title="取消" onPress={onCancel} />
            ) : null}
            {onConfirm ? <XButton flex={1} margin={0} rounded title="确定" onPress={once(onConfirm)} /> : null}
          </View>
        ) : null}
      </View>
    </RisingWindow>
  )
}

/**
 * The picture is 66 high and starts 34 above the box, so 32 of it lie inside; the top padding of
 * 33 keeps the body clear of it.
 */
const styles = StyleSheet.create({
  box: {maxWidth: '100%', alignItems: 'center', paddingTop: 33, borderRadius: 5, backgroundColor: '#fff'},
  picture: {position: 'absolute', top: -34, width: 241, height: 66},
  buttons: {width: '100%', flexDirection: 'row', justifyContent: 'space-between', padding: 20},
})
