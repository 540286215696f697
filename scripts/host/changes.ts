import {PassThrough} from 'node:stream'
import type {Service} from '../../backend/http'

/** Tells the open pages what is built by now. They ask again by themselves after a restart of the server. */
export function createChanges() {
  const listeners = new Set<PassThrough>()
  let build = Date.now()

  const service: Service = ({path}) => {
    if (path !== '/changes') return
    const listener = new PassThrough()
    listeners.add(listener)
    listener.once('close', () => listeners.delete(listener)).write(`retry: 500\n\ndata: ${build}\n\n`)
    return {headers: {'content-type': 'text/event-stream', 'cache-control': 'no-store'}, body: listener}
  }

  return {
    service,
    build: () => build,
    announce() {
      build = Date.now()
      for (const listener of listeners) listener.write(`data: ${build}\n\n`)
    },
  }
}

export type Changes = ReturnType<typeof createChanges>
