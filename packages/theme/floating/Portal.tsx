import {onBackPress} from '@tamo/phone/back-button'
import {type ReactNode, useEffect, useId, useLayoutEffect, useRef} from 'react'
import {type Floating, floating} from './store'

type PortalProps = {
  layer?: Floating['layer']
  /** Takes the back button; the screen below doesn't get it. */
  onBack?: () => void
  children: ReactNode
}

/** Draws its children above the screens while it is mounted. Contexts of its owner don't reach them. */
export function Portal({layer, onBack, children}: PortalProps) {
  const id = useId()
  const back = useRef(onBack)
  back.current = onBack
  const takesBack = Boolean(onBack)

  useLayoutEffect(() => {
    if (floating.isActive(id)) floating.update(id, children)
    else floating.show(children, {id, layer})
  })
  useLayoutEffect(() => () => floating.close(id), [id])
  useEffect(() => {
    if (!takesBack) return
    return onBackPress(() => {
      back.current?.()
      return true
    })
  }, [takesBack])

  return null
}
