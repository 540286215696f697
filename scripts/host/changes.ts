import {PassThrough} from 'node:stream'
import type {Service} from '../../backend/http'

/** What an open page was built from; `frame` counts the builds of the page around the app. */
export type Build = {number: number; frame: number}

/** Tells the open pages what is built by now. */
export function createChanges() {
  const listeners = new Set<PassThrough>()
  const build: Build = {number: Date.now(), frame: 0}
  const news = () => `data: ${JSON.stringify(build)}\n\n`

  const service: Service = ({path}) => {
    if (path !== '/changes') return
    const listener = new PassThrough()
    listeners.add(listener)
    listener.once('close', () => listeners.delete(listener)).write(`retry: 500\n\n${news()}`)
    return {headers: {'content-type': 'text/event-stream', 'cache-control': 'no-store'}, body: listener}
  }

  return {
    service,
    build,
    announce({isFrame = false} = {}) {
      build.number++
      if (isFrame) build.frame++
      for (const listener of listeners) listener.write(news())
    },
  }
}
