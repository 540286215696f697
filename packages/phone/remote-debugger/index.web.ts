/*
 * Plays remote debugging in the browser: a session is just an entry in `openSessions`, which
 * `connect` adds, `retitle` rewrites and `close` removes by its id.
 */
import {network} from '../network/index.web'
import {openSessions} from './sessions.web'
import type {RemoteDebugger} from './types'

// Sessions end with the app.
addEventListener('pagehide', () => openSessions.set([]))

export const remoteDebugger: RemoteDebugger = {
  registerPlugin() {},
  async connect({server, title}) {
    await new Promise(resolve => setTimeout(resolve, 50))
    if (!(await network.isConnected())) throw new Error(`${server} is out of reach`)
    const id = crypto.randomUUID()
    // The list is read after both waits, so a session opened or closed in the meantime is not
    // undone.
    openSessions.set([...openSessions.get(), {id, title}])
    return id
  },
  retitle: (id, title) => openSessions.set(openSessions.get().map(one => (one.id === id ? {id, title} : one))),
  close: id => openSessions.set(openSessions.get().filter(one => one.id !== id)),
}
