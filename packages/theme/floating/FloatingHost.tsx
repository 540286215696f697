import {keepKeysIn} from '@tamo/phone/dialog-keys'
import {systemWindows} from '@tamo/phone/system-windows'
import {createContext, type ReactNode, useEffect, useId, useLayoutEffect, useRef} from 'react'
import {StyleSheet, type View} from 'react-native'
import {useStore} from 'zustand'
import {Boundary} from '../boundary'
import {drawAlong} from './drawAlong'
import {LayerView} from './LayerView'
import {SecondTap} from './secondTap'
import {type Floating, floating, floatingStore, hostOf, isCovering, putHost, removeHost} from './store'
import {Withdrawn} from './Withdrawn'

const layers: Floating['layer'][] = ['portal', 'loading', 'dialog', 'toast']

/** The host of the window that a component lies in; none: the root's. */
export const HostContext = createContext<string | undefined>(undefined)

type FloatingHostProps = {
  /** Of a window, which hands it to its content by the context. */
  id?: string
  open?: boolean
  covered?: boolean
}

/** Draws everything that floats; the app root mounts one, above the screens, and each window one of its own. */
export function FloatingHost({id, open = true, covered = false}: FloatingHostProps) {
  const own = useId()
  const host = id ?? own
  const {entries, hosts} = useStore(floatingStore)

  useLayoutEffect(() => {
    let isPresent = true
    // A dialog that moved to another host under an iPhone's camera would leave its window behind for good.
    systemWindows.afterwards(() => isPresent && putHost({id: host, open, covered}))
    return () => {
      isPresent = false
    }
  }, [host, open, covered])
  useLayoutEffect(() => () => removeHost(host), [host])

  const shownHere = layers.flatMap(layer =>
    entries.filter(shown => shown.layer === layer && hostOf(shown, hosts) === host),
  )
  const top = shownHere.findLastIndex(isCovering)
  const drawn = shownHere.map(({id, key, layer, content, onBack, hidden}, place) => (
    <Layer key={key} layer={layer} hidden={hidden} covered={place < top}>
      <Boundary
        fallback={() => (
          <Withdrawn
            close={() => {
              // Otherwise its owner would take it for open.
              onBack?.()
              floating.close(id)
            }}
          />
        )}
      >
        <HostContext value={host}>{content}</HostContext>
      </Boundary>
    </Layer>
  ))
  return (
    <>
      {drawn}
      <SecondTap />
    </>
  )
}

type LayerProps = {layer: Floating['layer']; hidden?: boolean; covered: boolean; children: ReactNode}

/** Whatever covers the screen in here has the keyboard to itself. */
function Layer({layer, hidden, covered, children}: LayerProps) {
  const view = useRef<View>(null)
  useEffect(() => keepKeysIn(view.current), [])
  return (
    <LayerView
      ref={view}
      onChange={drawAlong}
      aria-hidden={covered}
      style={[StyleSheet.absoluteFill, styles[layer], hidden && styles.hidden]}
      pointerEvents="box-none"
    >
      {children}
    </LayerView>
  )
}

const styles = StyleSheet.create({
  portal: {zIndex: 1100},
  loading: {zIndex: 1150},
  dialog: {zIndex: 1200},
  toast: {zIndex: 1300},
  hidden: {display: 'none'},
})
