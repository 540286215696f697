import type {ReactNode} from 'react'
import {asContent, type Handler, openAlert} from '../../blocks/openAlert'
import {ModelTamoAlert} from './ModelTamoAlert'

export {ModelTamoAlert} from './ModelTamoAlert'
export {normalize, XButtonGroup} from './XButtonGroup'

/** The business widgets' dialog. Its backdrop closes it even when the cancel button is hidden. */
export function TamoAlert(
  title = '',
  content: ReactNode = '',
  onConfirm?: Handler,
  onCancel?: Handler,
  cancelText = '取消',
  confirmText = '确认',
  hideCancel = false,
) {
  openAlert(answer => (
    <ModelTamoAlert
      show
      title={title}
      {...asContent(content)}
      cancelText={cancelText}
      confirmText={confirmText}
      hideCancel={hideCancel}
      onConfirm={answer(onConfirm)}
      onCancel={answer(onCancel)}
    />
  ))
}
