import {useEffect, useEffectEvent} from 'react'
import {showToast} from './toast'

type WithdrawnProps = {
  visible?: boolean
  /** Frees what the failed content took: touches, back button, id. */
  close: () => unknown
  /** Called when its owner has closed it: the next opening is a new attempt. */
  again?: () => void
}

/** Stands in the place of a window or layer that could not be drawn, and that nobody could close. */
export function Withdrawn({visible = true, close, again}: WithdrawnProps) {
  const follow = useEffectEvent((open: boolean) => {
    if (!open) return again?.()
    close()
    showToast('内容显示失败，请重试')
  })
  useEffect(() => follow(visible), [visible])
  return null
}
