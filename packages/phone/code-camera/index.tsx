import {useSyncExternalStore} from 'react'
import {StyleSheet} from 'react-native'
// Looks for cameras as soon as it is loaded: import this folder only when a scanner opens.
import {Camera, type CameraDevice, useCameraDevice} from 'react-native-vision-camera'
import {type TargetBarcodeFormat, useBarcodeScannerOutput} from 'react-native-vision-camera-barcode-scanner'
import {appState} from '../app-state'
import type {CodeCameraProps} from './types'

const barcodeFormats: TargetBarcodeFormat[] = [
  'code-128',
  'codabar',
  'code-39',
  'code-93',
  'qr-code',
  'ean-13',
  'ean-8',
  'pdf-417',
  'aztec',
  'data-matrix',
  'upc-a',
  'upc-e',
]

/**
 * Apart from `CodeCamera`: a build for simulators, which have no camera, lacks the library that reads codes. The phones'
 * bundler loads it only where it is first used, here.
 */
function Reader({device, onRead, onStop}: CodeCameraProps & {device: CameraDevice}) {
  const inFront = useSyncExternalStore(appState.listen, appState.current) !== 'background'
  const output = useBarcodeScannerOutput({
    barcodeFormats,
    onBarcodeScanned([code]) {
      if (code?.rawValue) onRead(code.rawValue)
    },
    // Of one frame only: the next may do.
    onError: error => console.warn('a camera frame could not be read', error),
  })

  function fail(error: Error) {
    console.warn('the camera has failed', error)
    onStop('failed')
  }

  return <Camera style={StyleSheet.absoluteFill} device={device} isActive={inFront} outputs={[output]} onError={fail} />
}

export function CodeCamera(props: CodeCameraProps) {
  const device = useCameraDevice('back')
  return device ? <Reader device={device} {...props} /> : null
}
