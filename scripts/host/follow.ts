import type {Build} from './changes'

declare const __BUILD__: Build

// Fetched at once, since the next build takes this one's scripts away. An app that is broken has no place to return to.
const place = import('./place').catch(error => console.error(error))
place.then(here => here?.comeBack())

/** Shows what was built meanwhile, where the person was. */
async function reload(page: Window) {
  await (await place)?.keep()
  page.location.reload()
}

let news: EventSource | undefined

/** Only pages in sight listen: a browser has few connections for all of its tabs. */
function listen() {
  news?.close()
  news = undefined
  if (document.hidden) return
  news = new EventSource('/changes')
  news.onmessage = ({data}) => {
    const {number, frame}: Build = JSON.parse(data)
    if (number !== __BUILD__.number) reload(frame === __BUILD__.frame ? window : window.parent)
  }
}
document.addEventListener('visibilitychange', listen)
listen()
