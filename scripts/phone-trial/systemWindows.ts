import {setTimeout as pause} from 'node:timers/promises'
import type {View} from './renderer'

type Window = {id: string; under?: string; view?: View; covered?: boolean; foreign?: boolean}

/** In ms. */
const motion = 200

/** `covered` are those of a screen that lies under another. */
const windowsIn = (views: View[], under?: string, covered = false): Window[] =>
  views.flatMap(view => {
    if (view.name.endsWith('ScreenStack')) {
      const top = view.children.at(-1)
      return view.children.flatMap(screen => windowsIn([screen], under, covered || screen !== top))
    }
    if (!view.name.endsWith('ModalHostView')) return windowsIn(view.children, under, covered)
    const id = `window ${view.tag}`
    return [{id, under, view, covered}, ...windowsIn(view.children, id, covered)]
  })

const has = (windows: Window[], {id}: Window) => windows.some(window => window.id === id)

/**
 * The windows over the app. Android shows them whenever their properties are set, over any screen, and takes them away
 * when another covers their own (ReactModalHostView.kt, ScreenStack.kt). On an iPhone React Native presents and dismisses each
 * once, whether the system does so or not (RCTModalHostViewComponentView.mm). That refuses a second window over the same
 * one, even while the first is leaving, and the leaving of one that still carries another.
 */
export function createSystemWindows(platform: string, refuse: (reason: string) => void) {
  let drawn: Window[] = []
  /** As React Native sees it, and as it is. */
  let presented: Window[] = []
  let there: Window[] = []

  const tell = ({id}: Window, event: 'onShow' | 'onDismiss') =>
    drawn.find(window => window.id === id)?.view?.fiber.memoizedProps[event]?.({})

  async function present(window: Window) {
    const other = there.find(({under}) => under === window.under)
    // The app can't know of it, and hears nothing.
    if (other?.foreign) return
    if (other) refuse(`${window.id} never shows, since ${other.id} is still there`)
    there.push(window)
    await pause(motion)
    tell(window, 'onShow')
  }

  async function dismiss(window: Window, animation?: string) {
    if (!has(there, window)) return
    const other = there.find(({under}) => under === window.id)
    if (other) refuse(`${window.id} stays for good and takes every touch, since it carries ${other.id}`)
    if (animation !== 'none') await pause(motion)
    there = there.filter(({id}) => id !== window.id)
    tell(window, 'onDismiss')
  }

  /** After each change of the views. */
  function follow(views: View[]) {
    const last = drawn
    drawn = windowsIn(views)
    if (platform !== 'ios') {
      there = drawn.filter(window => {
        const before = last.find(({id}) => id === window.id)
        const isSet = JSON.stringify(before?.view?.props) !== JSON.stringify(window.view?.props)
        return isSet || (has(there, window) && (before?.covered || !window.covered))
      })
      return
    }
    const before = presented
    presented = drawn.filter(({view}) => view?.props?.visible)
    // What only closes goes from the outside in, and what is no longer drawn from the inside out.
    for (const window of drawn)
      if (has(before, window) && !has(presented, window)) dismiss(window, window.view?.props?.animationType)
    for (const window of before.reverse()) if (!has(drawn, window)) dismiss(window, window.view?.props?.animationType)
    for (const window of presented) if (!has(before, window)) present(window)
  }

  /** Opens one over the topmost that isn't the app's, such as the camera. Gives what closes it. */
  async function cover() {
    const carrier = there.find(({id}) => !there.some(({under}) => under === id))
    const window = {id: "the system's own", under: carrier?.id, foreign: true}
    await present(window)
    return () => dismiss(window)
  }

  /** The system's picker of documents tells its choice while it leaves. */
  const around = (choose: unknown) => async (options: object) => {
    const close = await cover()
    close()
    return (choose as (options: object) => unknown)(options)
  }

  return {follow, cover, around, areThere: () => there.length > 0, areGone: () => !there.length}
}
