/*
 * Checks that the phone's scanner renders nothing when no back camera is found. The hook that
 * reads codes is mocked to throw, so the test also fails if the component calls it before it has a
 * device.
 */
import {render} from '@testing-library/react'
import type {FunctionComponent} from 'react'
import {expect, test, vi} from 'vitest'
import type {CodeCameraProps} from './types'

vi.mock('react-native-vision-camera', () => ({useCameraDevice() {}}))
vi.mock('react-native-vision-camera-barcode-scanner', () => ({
  useBarcodeScannerOutput() {
    throw new Error('this build lacks it')
  },
}))
// What a phone is built from; tests take the browser's.
const {CodeCamera} = await vi.importActual<{CodeCamera: FunctionComponent<CodeCameraProps>}>('./index.tsx')

test('a simulator, without a camera and the library that reads codes, draws nothing', () => {
  const {container} = render(<CodeCamera onRead={vi.fn()} onStop={vi.fn()} />)
  expect(container.childElementCount).toBe(0)
})
