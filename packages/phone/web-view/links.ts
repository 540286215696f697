import {whichPhone} from '../device'
import {links} from '../links'
import {showSystemToast} from '../system-toast'

declare const __SETTINGS__: {linkScheme: string}

export const loadsInPage = (address: string) => /^(https?|about|data|blob):/i.test(address)

/** The app itself answers it, by signing the person out, for one. */
export const isOwnLink = (address: string) => address.toLowerCase().startsWith(`${__SETTINGS__.linkScheme}:`)

export const isWebPage = (address: string) => /^https?:/i.test(address)

/** A text that the app shows whole has no room for the pages that it links to. */
export const isText = ({html, reading}: {html?: string; reading?: boolean}) => html !== undefined && Boolean(reading)

/** The address in what such a text posts when a link is pressed. */
export const pressedLink = (data: unknown) => /^link:(https?:.*)$/i.exec(String(data))?.[1]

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
