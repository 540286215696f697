import {useId, useRef} from 'react'
import type {ModalProps} from 'react-native'
import {Boundary} from '../boundary'
import {FloatingHost, HostContext} from './FloatingHost'
import {useInView} from './inView'
import {Modal} from './Modal'
import {replaceModal} from './replaceModal'
import {useSecondTap} from './secondTap'
import {backTakenIn} from './store'
import {UnderPopups} from './UnderPopups'
import {Withdrawn} from './Withdrawn'

// Without them an iPhone can't open the window over a page that has turned the screen.
const anyWay: ModalProps['supportedOrientations'] = ['portrait', 'landscape']

/**
 * A window of the system over the whole app, in which toasts and dialogs still come out on top. It isn't seen while its
 * screen lies under another.
 */
export function ModalWindow({visible: given = true, children, onRequestClose, onShow, ...modal}: ModalProps) {
  const host = useId()
  const covered = !useInView()
  // Owners also open it by a record, and close it by null.
  const visible = Boolean(given)
  useSecondTap(visible)
  const hasShown = useRef(false)
  if (!visible) hasShown.current = false
  return (
    <Boundary
      fallback={(_, again) => (
        <Withdrawn visible={visible} close={() => onRequestClose?.(undefined as never)} again={again} />
      )}
    >
      <Modal
        statusBarTranslucent
        supportedOrientations={anyWay}
        {...modal}
        visible={visible}
        covered={covered}
        onShow={event => {
          // One that has only been covered comes in again.
          if (!hasShown.current) onShow?.(event)
          hasShown.current = true
        }}
        onRequestClose={event => backTakenIn(host) || onRequestClose?.(event)}
        floats={open => <FloatingHost id={host} open={open} covered={covered} />}
      >
        <HostContext value={host}>
          <UnderPopups host={host}>{children}</UnderPopups>
        </HostContext>
      </Modal>
    </Boundary>
  )
}

/** React Native's own stays below Android's status bar unless it is told otherwise. */
const OthersWindow = (modal: ModalProps) => <ModalWindow statusBarTranslucent={false} {...modal} />
OthersWindow.displayName = 'ModalWindow'
replaceModal(OthersWindow)
