/*
 * Passes a page's phone number, text or link to the dialler, the share sheet or the browser. When
 * one of these fails, the user is told by a dialog or a toast, and the page gets no message.
 */
import {confirm} from '@tamo/common/components/confirm'
import {textIn} from '@tamo/core/utilities'
import {clipboard} from '@tamo/phone/clipboard'
import {whichPhone} from '@tamo/phone/device'
import {dialler} from '@tamo/phone/dialler'
import {links} from '@tamo/phone/links'
import {NetworkSettings} from '@tamo/phone/network-settings'
import {shareText} from '@tamo/phone/share'
import {showToast} from '@tamo/theme/floating'
import {fieldsIn} from '../fieldsIn'
import type {PageService} from '../types'

async function OpenTelCall(data: unknown) {
  // Null, 0 and an empty text all count as no number.
  const number = data ? textIn(data) : ''
  if (!number) return void confirm({title: '提示', text: '电话未设置'})
  try {
    return await dialler.dial(number)
  } catch (error) {
    console.warn('the dialler did not open', error)
  }
  // Reached only when dialling has thrown, as a successful dial returns from inside the `try`.
  clipboard.copy(number)
  void confirm({title: '提示', text: `该设备不支持跳转，电话号码${number}已复制`, hideCancel: true})
}

function share(data: unknown) {
  const [title, content, url] = ['title', 'content', 'url'].map(name => textIn(fieldsIn(data)[name]))
  // On an iPhone, title and content run together on one line; elsewhere a blank line parts the
  // three.
  const message = whichPhone() === 'ios' ? `${title}${content}\n${url}` : [title, content, url].join('\n\n')
  return shareText(message).catch(() => showToast('分享失败'))
}

/** What a page may hand to the phone's other apps. */
export const otherApps: PageService['operations'] = {
  openTellCall: OpenTelCall,
  share,
  openBrowserLink(data) {
    const url = textIn(fieldsIn(data).url)
    if (url) links.open(url).catch(() => showToast('无法打开链接'))
  },
  goWlan: () => NetworkSettings?.goToNetworkSettings(),
}
