import {ok, refuse, type Service} from './http'

// Blocks the page until it has the app's script. The other side of it is packages/phone/web-view.
const inserted = (apps: Set<string>) => `<style>* {scrollbar-width: none}</style><script>(() => {
  if (!/^web-view-[\\w-]+$/.test(name)) return
  // A foreign page can give the name to a frame of its own.
  if (location.ancestorOrigins && !${JSON.stringify([...apps])}.includes(location.ancestorOrigins[0])) return
  const request = new XMLHttpRequest()
  request.open('GET', location.origin + '/web-view/' + name, false)
  request.send()
  const {app = '*', script} = JSON.parse(request.responseText).data ?? {}
  window.ReactNativeWebView = {postMessage: text => parent.postMessage(String(text), app)}
  if (!script) return

  const page = crypto.randomUUID()
  const say = says => parent.postMessage({page, says}, app)
  addEventListener('message', event => {
    if (event.origin !== app || event.source !== parent || !(event.data?.run || event.data?.ask)) return
    event.stopImmediatePropagation()
    if (event.data.run) Function(event.data.run)()
    else say('hello')
  }, true)
  addEventListener('load', () => say('loaded'))
  addEventListener('pagehide', () => say('bye'))
  say('hello')
  Function(script)()
})()</script>`

// A page's service worker would answer with a copy that lacks the app's script.
const toServer = `addEventListener('fetch', event => {
  if (event.request.destination === 'iframe') event.stopImmediatePropagation()
});
`

const forbidden = {...refuse(403, 'forbidden'), status: 403}

/**
 * Does for a frame in the browser what a phone's web view does by itself: draws no scroll bars, and runs the app's script
 * before a page's own.
 * The app leaves it here under the frame's name, which every page in the frame can read, a foreign one too.
 */
export function createPageServer() {
  const kept = new Map<string, {app: string; script: string}>()
  const apps = new Set<string>()

  const service: Service = ({method, path, headers, body: {script}}) => {
    if (!path.startsWith('/web-view/')) return
    // With the host: under another name this server is another site.
    const key = `${headers.host}${path}`
    if (method === 'GET') {
      // Browsers name the origin whenever a page of another one could read the answer.
      if (headers.origin) return forbidden
      return {...ok(kept.get(key)), headers: {'cache-control': 'no-store'}}
    }
    // Whoever leaves a script here runs it in the chain's pages.
    const app = headers.origin ?? ''
    if (!apps.has(app)) return forbidden
    if (typeof script === 'string') kept.set(key, {app, script})
    else kept.delete(key)
    return ok()
  }

  /** The service, with the script at the top of each page that a frame asks it for. */
  const inserting =
    (pages: Service): Service =>
    async call => {
      const reply = await pages(call)
      if (reply?.body && call.headers['service-worker']) return {...reply, body: toServer + reply.body}
      const isPage = reply?.headers?.['content-type']?.startsWith('text/html') && (reply.status ?? 200) === 200
      if (!reply || !isPage || call.headers['sec-fetch-dest'] !== 'iframe') return reply
      return {
        headers: {...reply.headers, 'cache-control': 'no-store'},
        body: String(reply.body).replace(/^(\s*<!doctype[^>]*>)?/i, doctype => doctype + inserted(apps)),
      }
    }

  /** Names the address of the app, which can be opened by the machine's number as well. */
  const trustApp = (url: string) => void apps.add(url).add(url.replace('localhost', '127.0.0.1'))

  return {service, inserting, trustApp}
}
