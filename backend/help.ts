/*
 * Serves two help pages. The feedback form is open to anyone; the chat page first checks the
 * signature in its query and otherwise shows a refusal page. Both forms are handled by their
 * inline scripts, which return false to keep the browser from submitting, so nothing that is typed
 * reaches this service.
 */
import {createHash} from 'node:crypto'
import type {Service} from './http'
import {escaped, html} from './webPages'

const signatureLasts = 5 * 60_000

const page = (...content: Parameters<typeof html>) => ({
  headers: {'content-type': 'text/html; charset=utf-8'},
  body: html(...content),
})

const fieldStyle =
  'box-sizing: border-box; width: 100%; padding: 12px; border: 0; border-radius: 8px; background: #f4f5f7; font: inherit; resize: none; outline: 0'
const buttonStyle =
  'width: 100%; margin-top: 12px; padding: 10px; border: 0; border-radius: 8px; background: #1a6aff; color: #fff; font: inherit'

const feedbackForm = `<form onsubmit="this.outerHTML = '<p>已收到，感谢您的反馈！</p>'; return false">
  <textarea aria-label="反馈内容" placeholder="请描述遇到的问题或您的建议" required rows="6" style="${fieldStyle}"></textarea>
  <button style="${buttonStyle}">提交</button>
</form>`

/**
 * The question goes in as `textContent`, so markup in it stays plain text. The backslash is
 * doubled because this is a template literal: the page gets `\S`, which demands at least one
 * visible character.
 */
const chatForm = `<form onsubmit="
  for (const textContent of ['我：' + this.question.value, '客服：已收到，我们会尽快为您处理。'])
    this.before(Object.assign(document.createElement('p'), {textContent}))
  this.reset()
  this.scrollIntoView()
  return false">
  <input name="question" aria-label="问题" placeholder="请输入您的问题" required pattern=".*\\S.*" autocomplete="off" style="${fieldStyle}" />
  <button style="${buttonStyle}">发送</button>
</form>`

/**
 * The signer must join the fields in this very order, with the key last, and write the hash in
 * upper-case hex.
 */
function isSigned(query: URLSearchParams, key: string) {
  const signed = ['nonce', 'timestamp', 'web_token'].map(field => `${field}=${query.get(field)}`)
  const expected = createHash('sha256')
    .update([...signed, key].join('&'))
    .digest('hex')
    .toUpperCase()
  // Clocks may differ in either direction. An absent timestamp counts as 0 and a garbled one as
  // NaN; neither is fresh.
  const fresh = Math.abs(Date.now() - Number(query.get('timestamp'))) < signatureLasts
  return fresh && query.get('encryption_algorithm') === 'SHA256' && query.get('signature') === expected
}

/** The feedback form, and the outside chat page, which believes a name only under a fresh signature. */
export const createHelp =
  (chatKey: string): Service =>
  ({path, query}) => {
    if (path === '/help/feedback') return page('产品反馈', '每一条建议我们都会认真阅读。', feedbackForm)
    if (path !== '/help/chat') return
    if (!isSigned(query, chatKey)) return page('无法确认您的身份', '签名无效或已过期，请返回后重新进入。')
    // The name comes from the address, hence the escaping.
    return page(`${escaped(query.get('c_name') ?? '')}，您好`, '这里是本地生活客服，请问有什么可以帮您？', chatForm)
  }
