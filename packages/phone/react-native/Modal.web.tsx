import {type ComponentType, type ReactNode, type SyntheticEvent, useEffect, useLayoutEffect, useRef} from 'react'
import {View, Modal as WebModal} from 'react-native-web'
import {takeBackButton} from './BackHandler.web'

type ModalProps = {
  visible?: boolean
  /** Isn't seen, and keeps its content. */
  covered?: boolean
  animationType?: string
  onRequestClose?: (event: never) => void
  children?: ReactNode
}

/** As on phones, a press in the window never reaches what the window was opened from. */
const keepClick = (event: SyntheticEvent) => event.stopPropagation()

/**
 * The hardware back button belongs to an open window. The browser moves the focus into it; that lands on a spot of its
 * own, where it would otherwise open the keyboard for the first text field.
 */
export function BrowserModal({
  visible = true,
  covered = false,
  animationType,
  onRequestClose,
  children,
  ...rest
}: ModalProps) {
  const close = useRef(onRequestClose)
  close.current = covered ? undefined : onRequestClose
  const spot = useRef<HTMLElement>(null)
  const isOpen = visible && !covered
  // Unseen, it would never have faded.
  const closesUnseen = useRef(false)
  if (visible) closesUnseen.current = covered

  useEffect(() => (isOpen ? takeBackButton(() => close.current?.(undefined as never)) : undefined), [isOpen])
  useLayoutEffect(() => {
    const layer = spot.current?.closest<HTMLElement>('body > *')
    if (layer) layer.style.display = covered && visible ? 'none' : ''
  })

  return (
    <WebModal
      visible={visible}
      animationType={!visible && closesUnseen.current ? 'none' : animationType}
      onRequestClose={() => close.current?.(undefined as never)}
      onClick={keepClick}
      {...rest}
    >
      <View ref={spot} tabIndex={0} style={{position: 'absolute', outlineStyle: 'none'}} />
      {children}
    </WebModal>
  )
}

let Window: ComponentType<ModalProps> = BrowserModal

export const Modal = (modal: ModalProps) => <Window {...modal} />

/** Remote applications import `Modal` from React Native, and get the app's own window in its place. */
export function replaceModal(window: ComponentType<never>) {
  Window = window as typeof Window
}
