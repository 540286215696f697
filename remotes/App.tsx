import {type ComponentType, useEffect, useState} from 'react'
import screens from './screens'
import type {RemoteScreenProps} from './types'
import {WaitingCard} from './widgets/Waiting'

const plainScreen = () => import('./PlainScreen')
const widget = () => import('./widgets')

/** A screen that has been open before is drawn at once. */
const opened = new Map<unknown, ComponentType<RemoteScreenProps>>()

/** The root of a remote application: shows the screen that the host names. Only screens have a route. */
export default function App(props: RemoteScreenProps) {
  const open = screens[props.componentName] ?? (props.route ? plainScreen : widget)
  const [Screen, setScreen] = useState(() => opened.get(open))
  const [error, setError] = useState<unknown>()

  useEffect(() => {
    if (open === plainScreen) console.warn(`${props.remoteApp} has no screen ${props.componentName}`)
  }, [open, props.remoteApp, props.componentName])

  useEffect(() => {
    open().then(module => {
      opened.set(open, module.default)
      setScreen(() => module.default)
    }, setError)
  }, [open])

  // Thrown while drawing, so that the host's failure screen gets it.
  if (error) throw error
  if (Screen) return <Screen {...props} />
  return open === widget ? <WaitingCard /> : null
}
