import type {ReactNode} from 'react'
import {asContent, type Handler, openAlert} from '../../blocks/openAlert'
import {XAlert} from '../XAlert'

/** The sign-in model's dialog. With a text as its content it can have a close mark, which answers nothing. */
export function $alert(
  title = '',
  content: ReactNode = '',
  onConfirm?: Handler,
  onCancel?: Handler,
  cancelText = '取消',
  confirmText = '确定',
  showClose = false,
  showCancelBtn = true,
) {
  openAlert(answer => (
    <XAlert
      show
      title={title}
      {...asContent(content)}
      {...(typeof content === 'string' && {showClose, onClose: answer()})}
      cancelText={cancelText}
      confirmText={confirmText}
      showCancelBtn={showCancelBtn}
      onCancel={answer(onCancel)}
      onConfirm={answer(onConfirm)}
    />
  ))
}
