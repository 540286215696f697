import {NavigationContext, NavigationRouteContext} from '@react-navigation/native'
import {onBackPress} from '@tamo/phone/back-button'
import {apart} from '@tamo/phone/faults/apart'
import {type ReactNode, useCallback, useContext, useEffect, useId, useLayoutEffect, useRef} from 'react'
import {drawAlong, Newest} from './drawAlong'
import {HostContext} from './FloatingHost'
import {PlaceContext, useInView} from './inView'
import {useSecondTap} from './secondTap'
import {type Floating, floating} from './store'

type PortalProps = {
  layer?: Floating['layer']
  /** Takes the back button; the screen below doesn't get it. */
  onBack?: () => void
  /** Takes only the back button: what it lies over stays in use. */
  beside?: boolean
  children: ReactNode
}

/**
 * Draws its children above the screens while it is mounted and its own is in view. They navigate as their owner does; its
 * other contexts don't reach them.
 */
export function Portal({layer, onBack, beside, children}: PortalProps) {
  const id = useId()
  const hidden = !useInView()
  const back = useRef(onBack)
  back.current = hidden ? undefined : onBack
  // Content that failed has been taken away: until its owner opens it anew, it stays so and gets no back button.
  const withdrawn = useRef(false)
  const takeBack = useCallback(() => {
    const take = withdrawn.current ? undefined : back.current
    // A page whose handler throws has closed what it could; the press isn't to close the page as well.
    if (take) apart(take)()
    return Boolean(take)
  }, [])
  const takesBack = Boolean(onBack)
  const covers = takesBack && !beside && layer !== 'loading'
  // One that is on its way out has given the back button up.
  const hasTakenBack = useRef(false)
  hasTakenBack.current ||= takesBack
  useSecondTap(layer !== 'loading' && (takesBack || !hasTakenBack.current))
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)
  const place = useContext(PlaceContext)
  const owner = useContext(HostContext)
  const content = useRef<ReactNode>(null)
  content.current = (
    <PlaceContext value={place}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    </PlaceContext>
  )

  useLayoutEffect(() => {
    if (takesBack) withdrawn.current = false
  }, [takesBack])
  useLayoutEffect(() => {
    if (withdrawn.current) return
    if (floating.isActive(id)) {
      floating.hide(id, hidden)
      floating.cover(id, covers)
      drawAlong()
    } else {
      const onClose = () => {
        withdrawn.current = true
      }
      floating.show(<Newest of={content} />, {id, layer, owner, hidden, covers, onBack: takeBack, onClose})
    }
  })
  useLayoutEffect(
    () => () => {
      floating.close(id)
      withdrawn.current = false
    },
    [id],
  )
  useEffect(() => {
    if (takesBack) return onBackPress(takeBack)
  }, [takesBack, takeBack])

  return null
}
