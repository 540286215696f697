import {useRef, useState} from 'react'
import {whichPhone} from '../device'
import {literal} from './origins'
import type {WebViewMessage} from './types'

const newSeal = () => Array.from(crypto.getRandomValues(new Uint32Array(4)), number => number.toString(36)).join('-')

/**
 * The phone's object can't be changed, so another takes its place, which the page may replace as well. Scripts that ran
 * before may still hold the first.
 */
const sealing = (seal: string) => `
  if (window.appSealed) return
  var phone = window.ReactNativeWebView || {}
  // A web view that tells who sends can also be listened to.
  if (phone.postMessage && !phone.addEventListener) {
    window.appSealed = true
    var seal = ${literal(seal)}
    function countFrames() { phone.postMessage(seal + seal + window.length) }
    window.ReactNativeWebView = {postMessage: function (text) { phone.postMessage(seal + text) }}
    new MutationObserver(function (_, observer) {
      if (!window.length) return
      observer.disconnect()
      countFrames()
    }).observe(document, {childList: true, subtree: true})
    // Frames have their last word before the next page has its first.
    window.addEventListener('pagehide', function () {
      document.querySelectorAll('iframe, frame, object, embed').forEach(function (frame) { frame.remove() })
      countFrames()
    })
    countFrames()
  }
`

/**
 * Old web views of Android name the page as the sender, whichever of its frames has sent. So the page seals what it
 * sends, and tells of its first frame before that can send anything: without frames, all is the page's own.
 */
export function useSeal() {
  const [seal] = useState(newSeal)
  const framed = useRef(false)

  return {
    /** Goes before what else runs in a page when it begins, and ends that where it has already run. */
    script: whichPhone() === 'android' ? sealing(seal) : '',
    /** The message as it was sent, from nowhere if a frame may have sent it; none if it only counts the frames. */
    open(message: WebViewMessage): WebViewMessage | undefined {
      const {data} = message.nativeEvent
      const as = (fields: object) => ({...message, nativeEvent: {...message.nativeEvent, ...fields}})
      if (data.startsWith(seal + seal)) framed.current = data !== `${seal}${seal}0`
      else if (data.startsWith(seal)) return as({data: data.slice(seal.length)})
      else return framed.current ? as({url: ''}) : message
    },
  }
}
