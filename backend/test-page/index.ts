import type {Service} from '../http'
import {media} from './media'
import {operations} from './operations'
import {room} from './room'
import type {Section} from './types'

const escaped = (text: string) => text.replace(/[&<"]/g, sign => `&#${sign.charCodeAt(0)};`)

const drawn = ({title, samples, html = ''}: Section) =>
  `<h2>${title}</h2>${samples
    .map(
      ([method, data, note]) =>
        `<button data-frame="${escaped(JSON.stringify({method, data}))}">${method}${note ? ` ${note}` : ''}</button>`,
    )
    .join('')}${html}`

const page = (origin: string) => `<!doctype html>
<meta charset="utf-8" />
${[operations, media, room].map(section => drawn(section(origin))).join('')}
<ol id="messages"></ol>
<script>
  window.ReactNativeWebView ??= {postMessage: text => parent.postMessage(text, '*')}
  addEventListener('click', ({target}) => target.dataset.frame && ReactNativeWebView.postMessage(target.dataset.frame))
  addEventListener('message', ({data}) => messages.append(Object.assign(document.createElement('li'), {textContent: data})))
</script>`

/** A page that asks for everything that the chain's pages can ask for. */
export const testPage: Service = ({path, headers}) =>
  path === '/test-page'
    ? {headers: {'content-type': 'text/html; charset=utf-8'}, body: page(`http://${headers.host}`)}
    : undefined
