import {signInNumber} from '@tamo/core/session'
import {useRef, useState} from 'react'
import {ask, type Source} from './endpoint'
import {tellOnce} from './failures'

/**
 * Sends to an endpoint, or runs the steps of a function, one at a time. `send` never fails: the person is told, once,
 * and it completes with whether everything went through for the person who is still signed in.
 */
export function useSend<Body = void>(source: Source<unknown, Body>) {
  // A second tap can come before the screen is drawn again.
  const locked = useRef(false)
  const [sending, setSending] = useState(false)

  async function send(body: Body): Promise<boolean> {
    if (locked.current) return false
    locked.current = true
    setSending(true)
    const signIn = signInNumber()
    try {
      await ask(source, body)
      return signIn === signInNumber()
    } catch (error) {
      console.warn('not sent:', source.path ?? '', (error as Error | undefined)?.message)
      if (signIn === signInNumber()) tellOnce(error)
      return false
    } finally {
      locked.current = false
      setSending(false)
    }
  }

  return {send, sending}
}
