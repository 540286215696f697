import screens from 'container-screens'
import {type ComponentType, useEffect, useState} from 'react'
import type {RemoteScreenProps} from './types'

type Outcome = {Screen?: ComponentType<RemoteScreenProps>; error?: unknown}

const plainScreen = () => import('./PlainScreen')

/** A screen that has been open before is drawn at once. */
const opened = new Map<unknown, ComponentType<RemoteScreenProps>>()

/** The root of a remote application: shows the screen that the host names. */
export default function App(props: RemoteScreenProps) {
  const open = screens[props.componentName] ?? plainScreen
  const [{Screen, error}, setOutcome] = useState<Outcome>({Screen: opened.get(open)})

  useEffect(() => {
    open().then(
      module => {
        opened.set(open, module.default)
        setOutcome({Screen: module.default})
      },
      reason => setOutcome({error: reason}),
    )
  }, [open])

  // Thrown while drawing, so that the host's failure screen gets it.
  if (error) throw error
  return Screen ? <Screen {...props} /> : null
}
