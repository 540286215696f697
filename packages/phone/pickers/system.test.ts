/*
 * Tests openCamera of the phones' module as on an iPhone, with the native libraries mocked. The
 * mocked camera never answers when it is asked to crop a photo itself, so the test can only get
 * through if the cropper is opened as a second step, after the shot.
 */
import {expect, test, vi} from 'vitest'
import {cancelled} from './picked'
import type {Pickers, PickOptions} from './types'

const camera = vi.fn(async ({mediaType}: PickOptions) =>
  mediaType === 'video' ? {path: '/1.mp4', mime: 'video/mp4'} : {path: '/1.jpg', mime: 'image/jpeg'},
)
const openCropper = vi.fn()

vi.mock('../device', () => ({whichPhone: () => 'ios'}))
vi.mock('react-native-blob-util', () => ({}))
vi.mock('@react-native-documents/picker', () => ({}))
// Like an iPhone, it says nothing of who leaves the camera's own cropper.
vi.mock('react-native-image-crop-picker', () => ({
  default: {
    openCamera: (options: PickOptions) =>
      options.cropping && options.mediaType !== 'video' ? new Promise(() => {}) : camera(options),
    openCropper: (options: object) => openCropper(options),
  },
}))

// With its suffix: the tests would get the browser's otherwise.
const {openCamera} = await vi.importActual<Pickers>('./system.ts')

test('who leaves the cropper after a shot is back in the app, and a film is not cropped', async () => {
  const options = {cropping: true, useFrontCamera: true, compressImageMaxWidth: 1000, width: 800}
  // Just two answers are queued: the first shot is cancelled in the cropper, the second comes back
  // cropped. The film at the end would get undefined from a third call, and fail.
  openCropper.mockRejectedValueOnce(cancelled()).mockResolvedValueOnce({path: '/2.jpg', mime: 'image/jpeg'})
  await expect(openCamera(options)).rejects.toEqual(cancelled())
  expect(await openCamera(options)).toMatchObject([{path: '/2.jpg'}])
  expect(camera).toHaveBeenLastCalledWith(expect.objectContaining({useFrontCamera: true}))
  // The cropper has to get the caller's own width limit, though the camera before it is asked for
  // the whole picture.
  expect(openCropper).toHaveBeenLastCalledWith(expect.objectContaining({...options, path: '/1.jpg'}))
  expect(await openCamera({...options, mediaType: 'video'})).toMatchObject([{path: '/1.mp4'}])
})
