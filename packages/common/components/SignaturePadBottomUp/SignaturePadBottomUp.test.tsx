/*
 * Presses the three buttons of the signature frame in turn and compares all that its caller hears.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {expect, test} from 'vitest'
import {SignaturePadBottomUp} from './index'

// One list takes the calls of all four callbacks, so their order is checked too. "确定" adds only
// "confirmed"; the `false` that closes the frame comes last, after the empty signature.
test('only "取消" closes the frame, after it has emptied the signature', () => {
  const told: unknown[] = []
  render(
    <SafeAreaProvider
      initialMetrics={{frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}}
    >
      <SignaturePadBottomUp
        canvasShow
        setCanvasShow={show => told.push(show)}
        clearSignature={() => told.push('cleared')}
        definitiveSignature={() => told.push('confirmed')}
        onSignatureChange={signature => told.push(signature)}
      />
    </SafeAreaProvider>,
  )
  for (const name of ['清除签名', '确定', '取消']) fireEvent.click(screen.getByRole('button', {name}))
  expect(told).toEqual(['cleared', 'confirmed', {base64DataUrl: ''}, false])
})
