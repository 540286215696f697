import {whichPhone} from '../device'
import {offerKnob} from '../simulator/index.web'
import {firstLook, type Look, statusBarLook} from './look.web'
import {looksOn} from './looks'
import type {StatusBarControl} from './types'

export type {StatusBarLook, StatusBarStyle} from './types'

offerKnob('statusBar', () => statusBarLook.get().style)

statusBarLook.set(firstLook)
const looks = looksOn(statusBarLook)

/** An iPhone's bar has no colour, and the app always lies under it. */
const onThisPhone = (look: Partial<Look>) => {
  const {color, translucent, ...ofBoth} = look
  return whichPhone() === 'android' ? look : ofBoth
}

/** The page has no bar of its own; it only remembers how one would look. */
export const statusBar: StatusBarControl = {
  setStyle: style => looks.set({style}),
  setTransparent: () => looks.set(onThisPhone({color: 'transparent', translucent: true})),
  paint: look => looks.paint(onThisPhone(look)),
  height: () => 0,
}

export const StatusBarGround = () => null
export const StatusBarRoom = () => null
export const useBarOfScreens = () => undefined
