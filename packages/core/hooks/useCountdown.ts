import {useEffect, useRef, useState} from 'react'

const WAIT = 60

/** The lock of a screen's code buttons: from the tap on, and for a minute once a code was sent. */
export function useCountdown() {
  // A second tap can come before the screen is drawn again.
  const locked = useRef(false)
  const [asking, setAsking] = useState(false)
  const [endsAt, setEndsAt] = useState<number>()
  const [seconds, setSeconds] = useState(0)

  useEffect(() => {
    if (!endsAt) return
    // By the clock: timers stand still while the person reads the message in another app.
    const timer = setInterval(() => {
      const left = Math.max(0, Math.round((endsAt - Date.now()) / 1000))
      setSeconds(Math.min(left, WAIT))
      if (left) return
      locked.current = false
      setEndsAt(undefined)
    }, 1000)
    return () => clearInterval(timer)
  }, [endsAt])

  /** Runs `ask`, which tells whether a code was sent, unless the buttons are locked. */
  async function start(ask: () => Promise<boolean>) {
    if (locked.current) return false
    locked.current = true
    setAsking(true)
    let sent = false
    try {
      sent = await ask()
    } finally {
      locked.current = sent
      setAsking(false)
    }
    if (sent) {
      setSeconds(WAIT)
      setEndsAt(Date.now() + WAIT * 1000)
    }
    return sent
  }

  const counting = seconds > 0
  return {start, counting, locked: asking || counting, label: counting ? `${seconds}秒后重试` : '获取验证码'}
}
