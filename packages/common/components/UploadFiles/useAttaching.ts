import {signInNumber} from '@tamo/core/session'
import {uploadToast} from '@tamo/core/uploads/uploadToast'
import {useEffect, useLayoutEffect, useRef, useState} from 'react'
import {type Kind, pick, store} from './attach'
import type {GivenDraft} from './types'

const MAX_FILES = 12

export type Attaching<Draft> = {
  show?: boolean
  draft: Draft
  onChange: (draft: Draft) => void
  /** Runs when no upload is under way any more. */
  onConfirm: () => void
}

/** Services write "" for none, too. */
const urlsOf = (draft?: GivenDraft) => draft?.urls || []

/** The edits of a draft, its uploads, and the confirmation that waits for them. */
export function useAttaching<Draft extends GivenDraft>({show, draft, onChange, onConfirm}: Attaching<Draft>) {
  const [running, setRunning] = useState(0)
  const [confirming, setConfirming] = useState(false)
  // The pick that the overlay stands for: the end of an earlier one must not lift it.
  const [cover, setCover] = useState<symbol>()
  const picking = useRef(false)
  // Uploads belong to the round in which they began: the record of a later one may be another document's.
  const round = useRef(0)
  const latest = useRef({show, draft, onChange})
  const [, readAgain] = useState({})
  useLayoutEffect(() => {
    const before = latest.current
    latest.current = {show, draft, onChange}
    if (show ? before.show : !running || JSON.stringify(draft) === JSON.stringify(before.draft)) return
    round.current++
    setRunning(0)
  })
  useEffect(() => () => void round.current++, [])

  useEffect(() => {
    if (show) return
    setCover(undefined)
    setConfirming(false)
  }, [show])

  useEffect(() => {
    if (!show || !confirming || running || cover) return
    setConfirming(false)
    onConfirm()
  })

  function change(fields: GivenDraft) {
    // Two uploads can end before the next drawing.
    latest.current.draft = {...latest.current.draft, ...fields}
    latest.current.onChange(latest.current.draft)
    // The caller may have refused it, and draws nothing then.
    readAgain({})
  }

  const urls = () => urlsOf(latest.current.draft)

  // The drawn entries that are still there: several presses can come before the next drawing.
  const left = [...urlsOf(draft).keys()]
  function remove(index: number) {
    const at = left.indexOf(index)
    if (at < 0) return
    left.splice(at, 1)
    change({urls: urls().filter((_, place) => place !== at)})
  }

  async function attach(kind: Kind) {
    if (picking.current) return
    if (urls().length >= MAX_FILES) return uploadToast('最多上传十二个附件')
    const signIn = signInNumber()
    const began = round.current
    const stillOurs = () => began === round.current
    const own = Symbol()
    const lift = () => setCover(current => (current === own ? undefined : current))
    setCover(own)
    picking.current = true
    const files = await pick(kind)
    picking.current = false
    if (signIn !== signInNumber() || !stillOurs()) return lift()

    setRunning(count => count + files.length)
    if (kind === 'photo') lift()
    let told = false
    const uploads = files.map(async file => {
      const url = await store(file, kind).catch(() => undefined)
      const arrived = url && signIn === signInNumber()
      if (stillOurs()) {
        setRunning(count => count - 1)
        if (arrived) change({urls: [...urls(), url]})
        else setConfirming(false)
      } else if (arrived && !told) {
        told = true
        uploadToast('关闭前未传完的附件没有添加')
      }
    })
    await Promise.all(uploads).finally(lift)
  }

  return {
    running,
    covered: Boolean(cover) || (confirming && running > 0),
    attach,
    write: (memo: string) => change({memo}),
    remove,
    confirm: () => setConfirming(true),
  }
}
