import {type ComponentType, useEffect, useState} from 'react'

const TRY_AGAIN = 2000

/** The bundler's name for a script that the network didn't bring. Whatever else goes wrong would go wrong again. */
const isMissing = (error: unknown) => error instanceof Error && error.name === 'ChunkLoadError'

/**
 * A part of the app that the first screen does without. In the browser its script is fetched when it is first drawn, or
 * when `ready` is called before; a phone has everything on board. `Waiting` stands there until the script has come. A
 * script that fails is thrown where the part would be drawn.
 */
export function later<Props extends object>(read: () => Promise<ComponentType<Props>>, Waiting?: ComponentType) {
  let Part: ComponentType<Props> | undefined
  const ready = async () => {
    Part ??= await read()
    if (!Part) throw new Error('a script lacks the part of the app that was to be drawn')
  }

  function Later(props: Props) {
    const [isRead, setRead] = useState(Boolean(Part))
    const [failure, setFailure] = useState<{error: unknown}>()
    useEffect(() => {
      let timer: ReturnType<typeof setTimeout>
      const fetch = () =>
        ready().then(
          () => setRead(true),
          error => {
            console.error('A part of the app could not be read:', error)
            if (isMissing(error)) timer = setTimeout(fetch, TRY_AGAIN)
            else setFailure({error})
          },
        )
      if (!isRead) fetch()
      return () => clearTimeout(timer)
    }, [isRead])
    if (failure) throw failure.error
    if (Part) return <Part {...props} />
    return Waiting ? <Waiting /> : null
  }
  return Object.assign(Later, {ready})
}
