import assert from 'node:assert/strict'
import type * as Media from '../../packages/core/media'
import {shotFiles} from './oldShots'
import type {RoomOf} from './rooms'

type Done = (error: null, result?: object) => void

const size = {width: 800, height: 600, encodedWidth: 800, encodedHeight: 600}
const upright = {orientation: 1, rotationDegrees: 0, mirrored: false, requiresNormalization: false}

/** The album of an iPhone that allows only adding pictures. */
const unseen = Object.assign(new Error('Unknown error'), {code: 'E_UNABLE_TO_SAVE', domain: 'RCTErrorDomain'})

export const mediaModules = {
  Compressor: {compress: async () => 'file:///tmp/1.mp4'},
  // As an iPhone answers: only there a picture is saved here.
  ImageLoader: {getSize: async () => [size.width, size.height]},
  ImageMarker: {
    getImageInfo: async () => JSON.stringify({...size, ...upright, format: 'jpeg'}),
    markWithText: async () => '/cache/marked.jpg',
  },
  RNCCameraRoll: {
    async saveToCameraRoll() {
      throw unseen
    },
  },
  ReactNativeBlobUtil: {
    ...shotFiles,
    exists: (_path: string, done: (exists: boolean) => void) => done(true),
    mv: (_from: string, _to: string, done: Done) => done(null),
    stat: (_path: string, done: Done) => done(null, {size: '9'}),
  },
}

/** These libraries load only when they are used, and the app goes on without a word when they fail. */
export async function tryMedia(roomOf: RoomOf, platform: string) {
  const {addWatermark, convertMovToMp4, savePicture} = await roomOf<typeof Media>('@tamo/core/media')
  assert.equal(await addWatermark('/tmp/1.jpg', {store_name: '天河店'}), 'file:///cache/marked.jpg')
  assert.equal(await convertMovToMp4({path: '/tmp/1.mov', filename: '1.mov'}), platform === 'ios')
  if (platform !== 'ios') return
  await savePicture('/tmp/1.jpg')
  unseen.domain = 'PHPhotosErrorDomain'
  await assert.rejects(savePicture('/tmp/1.jpg'))
}
