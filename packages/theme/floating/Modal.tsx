import {type ReactNode, useState} from 'react'
import {Modal as NativeModal, type ModalProps as NativeProps} from 'react-native'
import {AboveKeyboard} from '../above-keyboard'

export type ModalProps = NativeProps & {
  /** Its screen lies under another: it isn't seen, and keeps its content. */
  covered?: boolean
  /** Drawn over the content, which it may outlive. */
  floats?: (open: boolean) => ReactNode
}

// Read before `replaceModal` puts another one in its place.
const OwnModal = NativeModal

/** Whether `covered` has ended an odd number of times. */
function useReturned(covered: boolean) {
  const [before, setBefore] = useState(covered)
  const [returned, setReturned] = useState(false)
  if (covered !== before) {
    setBefore(covered)
    if (!covered) setReturned(!returned)
  }
  return returned
}

/**
 * React Native's, which opens and closes as it is told everywhere but on an iPhone. Android closes it together with the
 * screen that it belongs to, and opens it again only when one of its native properties changes. A new one it would show
 * over any screen.
 */
export function Modal({visible = true, covered = false, floats, children, ...modal}: ModalProps) {
  const [hasBeenSeen, setHasBeenSeen] = useState(false)
  if (hasBeenSeen !== (visible && (hasBeenSeen || !covered))) setHasBeenSeen(!hasBeenSeen)
  return (
    // A property that is nothing to Android.
    <OwnModal {...modal} visible={visible && hasBeenSeen} allowSwipeDismissal={useReturned(covered)}>
      <AboveKeyboard>
        {children}
        {floats?.(visible && !covered)}
      </AboveKeyboard>
    </OwnModal>
  )
}
