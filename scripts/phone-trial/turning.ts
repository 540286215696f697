/*
 * Checks which way the app asks the phone to stand. The native modules here just write down the
 * names of the calls they get, in one list that the whole trial shares, and the trial feeds the
 * app screen sizes as the system would. Each check empties the lists it has read, so the order of
 * the steps matters.
 */
import assert from 'node:assert/strict'
import {setTimeout as pause} from 'node:timers/promises'
import type * as Navigation from '../../packages/core/navigation'
import type {orientation as Orientation} from '../../packages/phone/orientation'
import type {RoomOf} from './rooms'

const asked: string[] = []
const noting = (names: string[]) => Object.fromEntries(names.map(name => [name, () => void asked.push(name)]))

export const turningModules = {
  Orientation: noting(['lockToPortrait', 'lockToLandscapeLeft', 'unlockAllOrientations']),
  ScreenRotateManager: noting(['resetScreenDirection', 'rotateScreenToDirection']),
}

/**
 * A phone is upright but for the page that has turned it. Unfolded, it stands as it is put up, and gets back only what was
 * turned.
 */
export async function tryTurning(roomOf: RoomOf, platform: string, emit: (event: string, values: unknown) => void) {
  const {orientation} = await roomOf<{orientation: typeof Orientation}>('@tamo/phone/orientation')
  const {rootNavigation} = await roomOf<typeof Navigation>('@tamo/core/navigation')
  const window = {width: 390, height: 844, scale: 1, fontScale: 1}
  // Only the screen changes. The window stays 390 by 844, so what is heard comes from the screen's
  // size.
  const fold = (width: number, height: number) =>
    emit('didUpdateDimensions', {window, screen: {...window, width, height}})
  const [upright, across] =
    platform === 'ios' ? ['resetScreenDirection', 'rotateScreenToDirection'] : ['lockToPortrait', 'lockToLandscapeLeft']
  const heard: boolean[] = []
  const stop = orientation.listen(landscape => heard.push(landscape))

  // Gives the last call that go leads to. It waits up to 500 times 20 ms, about 10 seconds, and
  // gives undefined if nothing is asked.
  async function after(go: () => void) {
    asked.length = 0
    go()
    for (let tries = 0; !asked.length && tries < 500; tries++) await pause(20)
    return asked.at(-1)
  }
  // By a native module, which tells nobody but the system.
  fold(844, 390)
  const open = () => after(() => rootNavigation.navigate('Search'))
  // The array is filled in order: Search opens and asks for upright, then going back turns the
  // phone across again.
  assert.deepEqual([await open(), await after(rootNavigation.goBack)], [upright, across])
  orientation.toPortrait()
  fold(390, 844)
  assert.deepEqual(heard.splice(0), [true, false])
  asked.length = 0

  fold(1280, 800)
  assert.deepEqual(asked.splice(0), ['unlockAllOrientations'])
  orientation.toLandscape()
  fold(1280, 780)
  orientation.toPortrait()
  // Three steps, but two calls: the small change from 800 to 780 asks for nothing.
  assert.deepEqual(asked.splice(0), [across, 'unlockAllOrientations'])
  stop()
  fold(390, 844)
  // The one true is from 1280 by 800. The next size was still landscape, and after stop nothing is
  // heard, though the app still asks for upright.
  assert.deepEqual([asked, heard], [[upright], [true]])
}
