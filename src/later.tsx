import {type ComponentType, useEffect, useState} from 'react'

/**
 * A part of the app that the first screen does without. In the browser its script is fetched when it is first drawn, or
 * when `ready` is called before; a phone has everything on board.
 */
export function later<Props extends object>(read: () => Promise<ComponentType<Props>>) {
  let Part: ComponentType<Props> | undefined
  const ready = async () => {
    Part ??= await read()
  }

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each part, while the modules load
  function Later(props: Props) {
    const [, setRead] = useState(Boolean(Part))
    useEffect(() => {
      if (!Part) ready().then(() => setRead(true))
    }, [])
    return Part ? <Part {...props} /> : null
  }
  return Object.assign(Later, {ready})
}
