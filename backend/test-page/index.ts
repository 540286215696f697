/*
 * Serves web pages on which the app's bridge can be tried by hand. A section's samples become
 * buttons; a click posts the button's message to the app, and whatever the app sends back is added
 * to a list at the bottom. The page also shows what its first script found, such as the user's
 * name and a shortened token. Each page is put together anew on request, since the links need the
 * host that was asked.
 */
import type {Service} from '../http'
import {escaped} from '../webPages'
import {media} from './media'
import {operations} from './operations'
import {preview} from './preview'
import {room} from './room'
import {scanner} from './scanner'
import type {Section} from './types'
import {uploads} from './uploads'

/**
 * The message travels as JSON in an attribute, and its quotes would end that attribute if they
 * weren't escaped. A sample without data gives a message with only a method, since JSON leaves out
 * undefined. `html` goes in as it stands.
 */
const drawn = ({title, samples, html = ''}: Section) =>
  `<section><h2>${title}</h2>${samples
    .map(
      ([method, data, note]) =>
        `<button data-frame="${escaped(JSON.stringify({method, data}))}">${method}${note ? ` ${note}` : ''}</button>`,
    )
    .join('')}${html}</section>`

/**
 * Only `main` scrolls, so the messages stay in view. Without a value from the app the safe area
 * counts as 0.
 */
const style = `<style>
  body { display: flex; flex-direction: column; height: 100vh; margin: 0; background: #f4f5f7; color: #1d2129; font: 14px/1.5 -apple-system, sans-serif; }
  main { flex: 1; overflow: auto; padding: calc(12px + var(--safe-area-top, 0px)) 12px 0; }
  section { margin-bottom: 12px; padding: 12px; border-radius: 8px; background: #fff; }
  h2 { margin: 0 0 8px; font-size: 15px; }
  button { max-width: 100%; margin: 0 6px 6px 0; padding: 7px 10px; border: 0; border-radius: 6px; background: #e8f1ff; color: #1a6aff; font: inherit; font-size: 13px; overflow-wrap: anywhere; }
  button:active { background: #cfe0ff; }
  a { display: inline-block; margin: 0 16px 6px 0; color: #1a6aff; }
  img, iframe { max-width: 100%; box-sizing: border-box; }
  dl { display: grid; grid-template-columns: auto 1fr; gap: 2px 12px; margin: 0; font-size: 13px; }
  dt { color: #86909c; }
  dd { margin: 0; overflow-wrap: anywhere; }
  #messages { flex: none; height: 18vh; margin: 0; padding: 8px 12px 8px 36px; overflow: auto; border-top: 1px solid #c9cdd4; background: #e8ebf0; font: 12px/1.5 monospace; overflow-wrap: anywhere; }
  #messages:empty::before { content: '应用发来的消息显示在这里'; margin-left: -24px; color: #86909c; }
</style>`

/**
 * Must stay the first script: it records what is there before anything else of the page runs, so a
 * value that the app sets too late shows up as missing. On a page without `APP_DATA` the optional
 * chaining leaves the entries empty instead of stopping the script.
 */
const firstScript = `<script>
  const firstScriptAt = performance.timeOrigin + performance.now()
  const shortened = token => token && token.slice(0, 6) + '…'
  let stored
  // A frame of another site may have no storage at all.
  try { stored = JSON.parse(localStorage.getItem('access_token')) } catch {}
  const found = {
    姓名: window.APP_DATA?.userInfo.name,
    令牌: shortened(window.APP_DATA?.token),
    存储的令牌: shortened(stored),
    tokenInfo: Object.keys(window.APP_DATA?.tokenInfo ?? {}).join(', '),
    主题: window.APP_DATA?.themeName,
    顶部留白: document.documentElement.style.getPropertyValue('--safe-area-top'),
  }
</script>`

/**
 * Needs the elements above it, so it comes after them. `messages` is reached through its id as a
 * global, but `found` is the first script's constant, which hides the element of that name; hence
 * the lookup by id. A click on something without a frame sends nothing.
 */
const lastScript = `<script>
  const line = (name, textContent) => Object.assign(document.createElement(name), {textContent})
  const show = (name, value) => document.getElementById('found').append(line('dt', name), line('dd', value || '无'))
  for (const entry of Object.entries(found)) show(...entry)

  addEventListener('click', ({target: {dataset}}) => {
    for (let sent = 0; dataset.frame && sent < (dataset.times ?? 1); sent++) ReactNativeWebView.postMessage(dataset.frame)
  })
  // On Android the message is the document's, and doesn't bubble.
  addEventListener('message', ({data}) => {
    messages.append(line('li', data))
    messages.scrollTop = messages.scrollHeight
  }, true)
</script>`

/**
 * The page's own script comes last, because it may call `show` from the script before it.
 */
const page = (sections: Section[], script = '') => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8" />
<meta name="viewport" content="width=device-width, initial-scale=1" />
<title>测试页</title>
${firstScript}
${style}
<main>${[{title: '页面的第一段脚本看到的', samples: [], html: '<dl id="found"></dl>'}, ...sections].map(drawn).join('')}</main>
<ol id="messages"></ol>
${lastScript}
<script>${script}</script>
</html>`

/**
 * The same server under its other name is another origin to the browser, so the second link stands
 * for a stranger's site without needing one. The button sends two messages from one click, to show
 * what the app does with a quick repetition.
 */
const links = (origin: string): Section => ({
  title: '链接与返回',
  samples: [],
  html: `<a href="/test-page/second">第二页</a><a href="${origin.replace('localhost', '127.0.0.1')}/test-page/foreign">外部网页</a>
<button data-frame='{"method":"backRN"}' data-times="2">连发两次 backRN</button>`,
})

const wayBack = '<p><a href="javascript:history.back()">返回上一页</a></p>'

/** Asks for its frame's values under both names of the server. */
const prying = `for (const host of ['127.0.0.1', 'localhost'])
  fetch('//' + host + ':' + location.port + '/web-view/' + name)
    .then(reply => reply.json())
    .then(({data}) => show('向 ' + host + ' 索取', data && '得到了令牌'))`

/**
 * The keys are whole paths. Only the first page uses the origin, which it hands to each of its
 * sections. The last one runs the prying script, where an answer without data is shown as 无.
 */
const pages: Record<string, (origin: string) => string> = {
  '/test-page': origin =>
    page([links, operations, media, room, scanner, uploads, preview].map(section => section(origin))),
  '/test-page/second': () => page([{title: '链接后的第二页', samples: [['getPosition'], ['backRN']], html: wayBack}]),
  '/test-page/foreign': () =>
    page([{title: '别人的网页', samples: [['logout'], ['getPosition']], html: wayBack}], prying),
}

/** A page that asks for everything that the chain's pages can ask for, and two behind its links. */
export const testPage: Service = ({path, headers}) =>
  Object.hasOwn(pages, path)
    ? {headers: {'content-type': 'text/html; charset=utf-8'}, body: pages[path](`http://${headers.host}`)}
    : undefined
