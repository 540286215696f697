import type {ReactNode} from 'react'
import {createStore} from 'zustand/vanilla'

export type Floating = {
  id: string
  /** Higher layers cover lower ones: portals, then dialogs, then toasts. */
  layer: 'portal' | 'dialog' | 'toast'
  content: ReactNode
}

type Options = {
  id?: string
  layer?: Floating['layer']
  /** Milliseconds; none: stays until it is closed. */
  duration?: number
  onClose?: () => void
}

type Entry = Floating & {timer?: ReturnType<typeof setTimeout>; onClose?: () => void; host?: string}

/** `hosts`: the root's, then one for each open window, since a window of the system covers what the root draws. */
export const floatingStore = createStore<{entries: Entry[]; hosts: string[]}>(() => ({entries: [], hosts: []}))

/**
 * The host that draws an entry: always the topmost for a toast. What may itself open windows stays where it was shown,
 * and moves to the root's once that window has gone.
 */
export function hostOf({host, layer}: Entry, hosts: string[]) {
  if (layer === 'toast') return hosts.at(-1)
  return host && hosts.includes(host) ? host : hosts[0]
}

/** All alerts share it, so there is never more than one of them to answer. */
export const alertId = 'toast-alert'

let count = 0

const entry = (id: string) => floatingStore.getState().entries.find(shown => shown.id === id)

/**
 * Everything that lies above the screens. An id that is showing is taken: a second `show` under it is refused
 * (gives false), and it is free again the moment it is closed.
 */
export const floating = {
  show(content: ReactNode, {id = `floating-${++count}`, layer = 'portal', duration, onClose}: Options = {}) {
    if (entry(id)) return false
    const timer = duration ? setTimeout(() => floating.close(id), duration) : undefined
    floatingStore.setState(({entries, hosts}) => ({
      entries: [...entries, {id, layer, content, timer, onClose, host: hosts.at(-1)}],
    }))
    return id
  },
  isActive: (id: string) => Boolean(entry(id)),
  update(id: string, content: ReactNode) {
    floatingStore.setState(({entries}) => ({
      entries: entries.map(shown => (shown.id === id ? {...shown, content} : shown)),
    }))
  },
  close(id: string) {
    const closed = entry(id)
    if (!closed) return
    clearTimeout(closed.timer)
    floatingStore.setState(({entries}) => ({entries: entries.filter(shown => shown !== closed)}))
    closed.onClose?.()
  },
  closeAll(layer?: Floating['layer']) {
    for (const {id} of floatingStore.getState().entries.filter(shown => !layer || shown.layer === layer)) {
      floating.close(id)
    }
  },
}
