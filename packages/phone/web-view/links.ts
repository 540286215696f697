import {whichPhone} from '../device'
import {links} from '../links'
import {showSystemToast} from '../system-toast'

declare const __SETTINGS__: {linkScheme: string}

export const loadsInPage = (address: string) => /^(https?|about|data|blob):/i.test(address)

/** The app itself answers it, by signing the person out, for one. */
export const isOwnLink = (address: string) => address.toLowerCase().startsWith(`${__SETTINGS__.linkScheme}:`)

export async function openOutside(address: string) {
  try {
    await links.open(address)
  } catch {
    const [scheme] = address.split(':')
    console.warn(`nothing opens a page's "${scheme}" link`)
    // Handheld scanners can't dial, and may lack a browser. Pages try the links of other apps by themselves, which
    // concerns nobody.
    if (whichPhone() === 'android' && /^(tel|sms|mailto|https?)$/i.test(scheme)) showSystemToast('无法打开链接')
  }
}
