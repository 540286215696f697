import type {ReactNode} from 'react'
import {asContent, type Handler, openAlert} from '../../blocks/openAlert'
import {XAlert} from './XAlert'

export {XAlert} from './XAlert'
export {normalize, XButtonGroup} from './XButtonGroup'

/**
 * The host's confirmation dialog. Answers through its handlers; a call while another alert is open is dropped. With
 * `hideCancel` only the confirm button closes it.
 */
export function $modalAlert(
  title = '',
  content: ReactNode = '',
  onConfirm?: Handler,
  onCancel?: Handler,
  cancelText = '取消',
  confirmText = '确认',
  hideCancel = false,
  // Callers may give the style of the wider dialog; this one has a fixed look.
  _containerStyle: object = {},
) {
  openAlert(answer => (
    <XAlert
      show
      title={title}
      {...asContent(content)}
      cancelText={cancelText}
      confirmText={confirmText}
      hideCancel={hideCancel}
      onConfirm={answer(onConfirm)}
      onCancel={hideCancel ? () => {} : answer(onCancel)}
    />
  ))
}
