import {createContext, useContext, useId, useLayoutEffect, useRef} from 'react'
import {useStore} from 'zustand'
import {LastingModal} from './LastingModal'
import type {ModalProps} from './Modal'
import {askForWindow, loseWindow, windowEnded, windowStore} from './windowTurns'

/** The window that a component lies in. */
const CarrierContext = createContext<string | undefined>(undefined)

/**
 * A window in its turn. By itself it opens at once or never: an iPhone ignores a window that comes while another leaves,
 * and one that goes from under another stays for good and takes every touch.
 */
export function Modal({
  visible = true,
  covered = false,
  animationType,
  onShow,
  onDismiss,
  floats,
  children,
  ...modal
}: ModalProps) {
  const id = useId()
  const under = useContext(CarrierContext)
  const window = useStore(windowStore, ({windows}) => windows.find(window => window.id === id))
  const wanted = visible && !covered
  useLayoutEffect(() => askForWindow(id, wanted, under), [id, wanted, under])
  useLayoutEffect(() => () => loseWindow(id), [id])

  const isThere = window && window.stage !== 'waiting'
  const isLeaving = window?.stage === 'leaving'
  // What its owner closes begins afresh the next time, even if that comes while it leaves, and its camera not yet.
  const lasts = useRef(false)
  if (!visible) lasts.current = false
  else if (isThere && !isLeaving) lasts.current = true
  const drawn = useRef(children)
  if (!isLeaving || lasts.current) drawn.current = children

  if (!isThere && !lasts.current) return null
  // Until it tells that it has come in, after a try that failed, a toast belongs where it is seen.
  const holdsToasts = isThere && !isLeaving && !(window.failures && window.stage === 'opening')
  // A page may go at any moment, and all its windows with it. A motion of the upper one would hold the lower back for good.
  const isStill = under || window?.stage === 'open'
  return (
    <LastingModal
      {...modal}
      visible={Boolean(isThere) && !isLeaving}
      animationType={isStill ? 'none' : animationType}
      onShow={event => {
        windowEnded(id, 'opening')
        onShow?.(event)
      }}
      onDismiss={() => {
        windowEnded(id, 'leaving')
        if (!lasts.current) onDismiss?.()
      }}
    >
      <CarrierContext value={id}>
        {window?.empty && !visible ? null : drawn.current}
        {floats?.(Boolean(holdsToasts))}
      </CarrierContext>
    </LastingModal>
  )
}
