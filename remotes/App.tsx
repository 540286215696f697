import screens from 'container-screens'
import {type ComponentType, useEffect, useState} from 'react'
import {PlainScreen} from './PlainScreen'
import type {RemoteScreenProps} from './types'

type Outcome = {Screen?: ComponentType<RemoteScreenProps>; error?: unknown}

/** The root of a remote application: shows the screen that the host names. */
export default function App(props: RemoteScreenProps) {
  const open = screens[props.componentName]
  const [{Screen, error}, setOutcome] = useState<Outcome>({Screen: open ? undefined : PlainScreen})

  useEffect(() => {
    open?.().then(
      module => setOutcome({Screen: module.default}),
      reason => setOutcome({error: reason}),
    )
  }, [open])

  // Thrown while drawing, so that the host's failure screen gets it.
  if (error) throw error
  return Screen ? <Screen {...props} /> : null
}
