/*
 * Lists the titles of the open sessions, and builds the list anew on a storage event, which the
 * browser sends when another document changes the shared storage.
 */
import {openSessions} from '@tamo/phone/remote-debugger/sessions.web'
import {element, section} from './elements'

/** The open sessions, as support staff would find them. */
export function debuggingKnobs() {
  const list = element('div')
  function show() {
    const titles = openSessions.get().map(({title}) => `会话：${title}`)
    const lines = titles.length ? titles : ['没有会话。在“我的”里连点六次头像。']
    list.replaceChildren(...lines.map(textContent => element('p', {textContent})))
  }
  show()
  addEventListener('storage', show)
  return section('远程调试', list)
}
