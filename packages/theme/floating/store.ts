import {systemWindows} from '@tamo/phone/system-windows'
import type {ReactNode} from 'react'
import {createStore} from 'zustand/vanilla'
import {swallowSecondTap} from './secondTap'

export type Floating = {
  id: string
  /** Higher layers cover lower ones, in this order. */
  layer: 'portal' | 'loading' | 'dialog' | 'toast'
  content: ReactNode
}

type Options = {
  id?: string
  layer?: Floating['layer']
  /** Milliseconds; none: stays until it is closed. */
  duration?: number
  onClose?: () => void
  /** Host of the window that the content's owner lies in. */
  owner?: string
  /** Offered the back button; true takes it. */
  onBack?: () => boolean
  /** Keeps its content, and isn't seen. */
  hidden?: boolean
  /** Nothing that it lies over can be used. */
  covers?: boolean
}

type Entry = Floating &
  Pick<Options, 'onClose' | 'owner' | 'onBack' | 'hidden' | 'covers'> & {
    timer?: ReturnType<typeof setTimeout>
    /** The hosts that were there when it was shown. */
    over: string[]
    /** Stays the same when its id is taken from it. */
    key: number
  }

/** Not open: its window is fading and about to go. Covered: it lies under another screen, and is of no use to that. */
type Host = {id: string; open: boolean; covered?: boolean}

/** `hosts`: the root's, then one for each window, since a window of the system covers what the root draws. */
export const floatingStore = createStore<{entries: Entry[]; hosts: Host[]}>(() => ({entries: [], hosts: []}))

/**
 * The host that draws an entry: always the topmost for a toast. What may itself open windows stays where it was shown
 * for as long as that window is there.
 */
export function hostOf({layer, owner, over}: Entry, hosts: Host[]) {
  const topOpen = (among: Host[]) => among.filter(({open}) => open).at(-1)?.id
  if (layer === 'toast') return topOpen(hosts)
  const below = hosts.filter(({id, covered}) => over.includes(id) && (!covered || id === owner))
  const top = below.at(-1) ?? hosts[0]
  if (!top || top.open || top.id === owner) return top?.id
  // Chosen from a menu that is closing. A dialog waits: an iPhone can't open a window while it closes another.
  return layer === 'dialog' ? undefined : topOpen(below)
}

export const putHost = (put: Host) =>
  floatingStore.setState(({hosts}) => ({
    hosts: hosts.some(({id}) => id === put.id) ? hosts.map(host => (host.id === put.id ? put : host)) : [...hosts, put],
  }))

export const removeHost = (gone: string) =>
  floatingStore.setState(({hosts}) => ({hosts: hosts.filter(({id}) => id !== gone)}))

/** A window takes the back button before any listener hears of it, so it asks what floats in it. */
export function backTakenIn(host: string) {
  const {entries, hosts} = floatingStore.getState()
  return [...entries].reverse().some(shown => hostOf(shown, hosts) === host && shown.onBack?.())
}

export const isCovering = ({covers, hidden}: Entry) => Boolean(covers && !hidden)

/** All alerts share it, so there is never more than one of them to answer. */
export const alertId = 'toast-alert'

let count = 0

const entry = (id: string) => floatingStore.getState().entries.find(shown => shown.id === id)

function change(id: string, name: 'hidden' | 'covers', value: boolean) {
  if (entry(id)?.[name] === value) return
  floatingStore.setState(({entries}) => ({
    entries: entries.map(shown => (shown.id === id ? {...shown, [name]: value} : shown)),
  }))
}

/**
 * Everything that lies above the screens. An id that is showing is taken: a second `show` under it is refused
 * (gives false), and it is free again the moment it is closed.
 */
export const floating = {
  show(content: ReactNode, {id = `floating-${++count}`, layer = 'portal', duration, ...options}: Options = {}) {
    if (entry(id)) return false
    const timer = duration ? setTimeout(() => floating.close(id), duration) : undefined
    const key = ++count
    floatingStore.setState(({entries, hosts}) => {
      const seen = hosts.filter(({covered}) => !covered).map(({id}) => id)
      const over = [...seen, ...(options.owner ? [options.owner] : [])]
      return {entries: [...entries, {...options, id, layer, content, timer, over, key}]}
    })
    if (layer === 'dialog') swallowSecondTap()
    return id
  },
  isActive: (id: string) => Boolean(entry(id)),
  hide: (id: string, hidden: boolean) => change(id, 'hidden', hidden),
  cover: (id: string, covers: boolean) => change(id, 'covers', covers),
  close(id: string) {
    const closed = entry(id)
    if (!closed) return
    clearTimeout(closed.timer)
    if (closed.layer === 'dialog') swallowSecondTap()
    floatingStore.setState(({entries}) => ({entries: entries.filter(shown => shown !== closed)}))
    closed.onClose?.()
  },
  closeAll(layer?: Floating['layer']) {
    for (const {id} of floatingStore.getState().entries.filter(shown => !layer || shown.layer === layer)) {
      floating.close(id)
    }
  },
}

/** For when the page or the person whom it asks goes: the alert goes with them, unanswered. The next can be shown at once. */
export function withdrawAlert() {
  const id = `withdrawn-${++count}`
  floatingStore.setState(({entries}) => ({
    entries: entries.map(shown => (shown.id === alertId ? {...shown, id} : shown)),
  }))
  // An iPhone would keep its window for good while the camera lies over it.
  systemWindows.afterwards(() => floating.close(id))
}
