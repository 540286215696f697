import {useEffect, useRef, useState} from 'react'

const WAIT = 60

/** The lock of a screen's code buttons: from the tap on, and for a minute once a code was sent. */
export function useCountdown() {
  // A second tap can come before the screen is drawn again.
  const locked = useRef(false)
  const [asking, setAsking] = useState(false)
  const [seconds, setSeconds] = useState(0)
  const counting = seconds > 0

  useEffect(() => {
    if (!counting) return
    let left = WAIT * 1000
    let [time, running] = [Date.now(), performance.now()]
    // By two clocks, since timers stand still while the person reads the message in another app: the time of day can be
    // set back, and the other one stops while an Android phone sleeps.
    const timer = setInterval(() => {
      left -= Math.max(Date.now() - time, performance.now() - running)
      time = Date.now()
      running = performance.now()
      const shown = Math.max(0, Math.round(left / 1000))
      locked.current = shown > 0
      setSeconds(shown)
    }, 1000)
    return () => clearInterval(timer)
  }, [counting])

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
    if (sent) setSeconds(WAIT)
    return sent
  }

  return {start, counting, locked: asking || counting, label: counting ? `${seconds}秒后重试` : '获取验证码'}
}
