import {NavigationContext, NavigationRouteContext} from '@react-navigation/native'
import {onBackPress} from '@tamo/phone/back-button'
import {type ReactNode, useCallback, useContext, useEffect, useId, useLayoutEffect, useRef} from 'react'
import {HostContext} from './FloatingHost'
import {type Floating, floating} from './store'

type PortalProps = {
  layer?: Floating['layer']
  /** Takes the back button; the screen below doesn't get it. */
  onBack?: () => void
  children: ReactNode
}

/**
 * Draws its children above the screens while it is mounted. They navigate as their owner does; its other contexts don't
 * reach them.
 */
export function Portal({layer, onBack, children}: PortalProps) {
  const id = useId()
  const back = useRef(onBack)
  back.current = onBack
  const takeBack = useCallback(() => {
    const take = back.current
    take?.()
    return Boolean(take)
  }, [])
  const takesBack = Boolean(onBack)
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)
  const owner = useContext(HostContext)

  useLayoutEffect(() => {
    const content = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    )
    if (floating.isActive(id)) floating.update(id, content)
    else floating.show(content, {id, layer, owner, onBack: takeBack})
  })
  useLayoutEffect(() => () => floating.close(id), [id])
  useEffect(() => {
    if (takesBack) return onBackPress(takeBack)
  }, [takesBack, takeBack])

  return null
}
