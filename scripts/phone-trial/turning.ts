import assert from 'node:assert/strict'
import type {orientation as Orientation} from '../../packages/phone/orientation'
import type {RoomOf} from './rooms'

const asked: string[] = []
const noting = (names: string[]) => Object.fromEntries(names.map(name => [name, () => void asked.push(name)]))

export const turningModules = {
  Orientation: noting(['lockToPortrait', 'lockToLandscapeLeft', 'unlockAllOrientations']),
  ScreenRotateManager: noting(['resetScreenDirection', 'rotateScreenToDirection']),
}

/** A phone is upright from its start. Unfolded, it stands as it is put up, and gets back only what was turned. */
export async function tryTurning(roomOf: RoomOf, platform: string, emit: (event: string, values: unknown) => void) {
  const {orientation} = await roomOf<{orientation: typeof Orientation}>('@tamo/phone/orientation')
  const window = {width: 390, height: 844, scale: 1, fontScale: 1}
  const fold = (width: number, height: number) =>
    emit('didUpdateDimensions', {window, screen: {...window, width, height}})
  const [upright, across] =
    platform === 'ios' ? ['resetScreenDirection', 'rotateScreenToDirection'] : ['lockToPortrait', 'lockToLandscapeLeft']
  const heard: boolean[] = []
  const stop = orientation.listen(landscape => heard.push(landscape))

  fold(1280, 800)
  orientation.toPortrait()
  assert.deepEqual(asked.splice(0), [upright, 'unlockAllOrientations'])
  orientation.toLandscape()
  fold(1280, 780)
  orientation.toPortrait()
  assert.deepEqual(asked.splice(0), [across, 'unlockAllOrientations'])
  stop()
  fold(390, 844)
  assert.deepEqual([asked, heard], [[upright], [true]])
}
