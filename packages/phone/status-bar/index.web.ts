import {whichPhone} from '../device'
import {offerKnob} from '../simulator/index.web'
import {firstLook, type Look, statusBarLook} from './look.web'
import {looksOn} from './looks'
import type {StatusBarControl} from './types'

export type {StatusBarLook, StatusBarStyle} from './types'

offerKnob('statusBar', () => statusBarLook.get().style)

const onAndroid = (part: Partial<Look>) => (whichPhone() === 'android' ? part : {})
statusBarLook.set(firstLook)
const looks = looksOn(statusBarLook)

/** The page has no bar of its own; it only remembers how one would look. */
export const statusBar: StatusBarControl = {
  setStyle: style => looks.set({style}),
  setColor: color => looks.set(onAndroid({color})),
  setHidden: hidden => looks.set({hidden}),
  setTransparent: (color = 'transparent') => looks.set(onAndroid({color, translucent: true})),
  paint: ({color, translucent, ...look}) =>
    looks.paint({
      ...look,
      ...onAndroid({...(color !== undefined && {color}), ...(translucent !== undefined && {translucent})}),
    }),
  height: () => 0,
}

export const StatusBarGround = () => null
export const StatusBarRoom = () => null
