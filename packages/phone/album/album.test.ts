import {Image} from 'react-native'
import {expect, test, vi} from 'vitest'
import type {SaveToAlbum} from './types'

const saved = vi.hoisted(() => [] as string[])

// Like an iPhone's, it takes no film for a photo. What is neither would end the app.
vi.mock('@react-native-camera-roll/camera-roll', () => ({
  CameraRoll: {
    async saveAsset(file: string, {type = 'auto'} = {}) {
      if (type === 'photo' && file.endsWith('.MP4')) throw new Error('Unable to save')
      saved.push(file)
    },
  },
}))

// With its suffix: the tests would get the browser's otherwise.
const {saveToAlbum} = await vi.importActual<{saveToAlbum: SaveToAlbum}>('./index.ts')

test('pictures and films are saved, and what is no picture is a failure', async () => {
  // An iPhone finds no width in a web page, Android fails on it.
  vi.spyOn(Image, 'getSize').mockImplementation((async (address: string) => {
    if (!address.startsWith('file:///') || address.includes('unreadable')) throw new Error('Failed to get the size')
    return {width: address.includes('page') ? 0 : 800, height: 600}
  }) as typeof Image.getSize)
  const files = ['/1.jpg', 'file:///2.jpg', 'file:///3.MP4', '/page.jpg', '/unreadable.jpg']
  const outcomes = await Promise.allSettled(files.map(saveToAlbum))
  expect(outcomes.map(({status}) => status === 'fulfilled')).toEqual([true, true, true, false, false])
  expect(saved).toHaveLength(3)
})
