import {whichPhone} from '../device'
import {offerKnob} from '../simulator/index.web'
import {firstLook, type Look, statusBarLook} from './look.web'
import type {StatusBarControl} from './types'

export type {StatusBarStyle} from './types'

let unpainted = firstLook
let painted: Partial<Look>[] = []
offerKnob('statusBar', () => statusBarLook.get().style)

const onAndroid = (part: Partial<Look>) => (whichPhone() === 'android' ? part : {})
const repaint = () => statusBarLook.set({...unpainted, ...painted.at(-1)})
repaint()

/** As on a phone: it shows at once, and again when the last paint has gone. */
function set(part: Partial<Look>) {
  unpainted = {...unpainted, ...part}
  statusBarLook.set({...statusBarLook.get(), ...part})
}

/** The page has no bar of its own; it only remembers how one would look. */
export const statusBar: StatusBarControl = {
  setStyle: style => set({style}),
  setColor: color => set(onAndroid({color})),
  setHidden: hidden => set({hidden}),
  setTransparent: (color = 'transparent') => set(onAndroid({color, translucent: true})),
  paint(style, color, more) {
    const entry = {style, hidden: false, ...onAndroid({color, ...(more && {translucent: more.translucent})})}
    painted.push(entry)
    repaint()
    return () => {
      painted = painted.filter(other => other !== entry)
      repaint()
    }
  },
  height: () => 0,
}
