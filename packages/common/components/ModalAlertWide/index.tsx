import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {asContent, type Handler, openAlert} from '../../blocks/openAlert'
import {XAlert} from './XAlert'

export {XAlert} from './XAlert'
export {normalize, XButtonGroup} from './XButtonGroup'

/**
 * The sign-in flow's wider dialog. `showButton` and the container style only touch one whose content is an element;
 * such a dialog without buttons closes by its backdrop.
 */
export function $modalAlert(
  title = '',
  content: ReactNode = '',
  onConfirm?: Handler,
  onCancel?: Handler,
  cancelText = '取消',
  confirmText = '确认',
  showButton = true,
  containerStyle: StyleProp<ViewStyle> = {},
) {
  const own = typeof content === 'string' ? {} : {showButton, contanerStyle: containerStyle}
  openAlert(answer => (
    <XAlert
      show
      title={title}
      {...asContent(content)}
      {...own}
      cancelText={cancelText}
      confirmText={confirmText}
      onConfirm={answer(onConfirm)}
      onCancel={answer(onCancel)}
    />
  ))
}
