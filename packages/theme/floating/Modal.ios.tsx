import {createContext, useContext, useId, useLayoutEffect, useRef} from 'react'
import {Modal as NativeModal} from 'react-native'
import {useStore} from 'zustand'
import type {ModalProps} from './Modal'
import {askForWindow, loseWindow, windowEnded, windowStore} from './windowTurns'

/** The window that a component lies in. */
const CarrierContext = createContext<string | undefined>(undefined)

// Read before `replaceModal` puts another one in its place.
const OwnModal = NativeModal

/**
 * React Native's, in its turn. By itself it opens at once or never: an iPhone ignores a window that comes while
 * another leaves, and one that goes from under another stays for good and takes every touch.
 */
export function Modal({visible = true, animationType, onShow, onDismiss, floats, children, ...modal}: ModalProps) {
  const id = useId()
  const under = useContext(CarrierContext)
  const window = useStore(windowStore, ({windows}) => windows.find(window => window.id === id))
  useLayoutEffect(() => askForWindow(id, visible, under), [id, visible, under])
  useLayoutEffect(() => () => loseWindow(id), [id])

  const isLeaving = window?.stage === 'leaving'
  // Asked for again while it leaves, it begins afresh afterwards, and its camera not yet.
  const drawn = useRef(children)
  if (!isLeaving) drawn.current = children

  if (!window || window.stage === 'waiting') return null
  // A page may go at any moment, and all its windows with it. A motion of the upper one would hold the lower back for good.
  const isStill = under || window.stage === 'open'
  return (
    <OwnModal
      {...modal}
      visible={!isLeaving}
      animationType={isStill ? 'none' : animationType}
      onShow={event => {
        windowEnded(id, 'opening')
        onShow?.(event)
      }}
      onDismiss={() => {
        windowEnded(id, 'leaving')
        onDismiss?.()
      }}
    >
      <CarrierContext value={id}>
        {window.empty ? null : drawn.current}
        {floats?.(!isLeaving)}
      </CarrierContext>
    </OwnModal>
  )
}
