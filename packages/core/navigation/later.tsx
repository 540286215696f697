import {type ComponentType, useEffect, useState} from 'react'

const TRY_AGAIN = 2000

/**
 * A part of the app that the first screen does without. In the browser its script is fetched when it is first drawn, or
 * when `ready` is called before; a phone has everything on board. `Waiting` stands there until the script has come.
 */
export function later<Props extends object>(read: () => Promise<ComponentType<Props>>, Waiting?: ComponentType) {
  let Part: ComponentType<Props> | undefined
  const ready = async () => {
    Part ??= await read()
  }

  function Later(props: Props) {
    const [isRead, setRead] = useState(Boolean(Part))
    useEffect(() => {
      let timer: ReturnType<typeof setTimeout>
      const fetch = () =>
        ready().then(
          () => setRead(true),
          () => {
            timer = setTimeout(fetch, TRY_AGAIN)
          },
        )
      if (!isRead) fetch()
      return () => clearTimeout(timer)
    }, [isRead])
    if (Part) return <Part {...props} />
    return Waiting ? <Waiting /> : null
  }
  return Object.assign(Later, {ready})
}
