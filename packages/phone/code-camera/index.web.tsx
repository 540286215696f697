/*
 * Shows the computer's camera in a video element and decodes its frames one after another until
 * the component unmounts or the camera fails. Texts from the simulator's knob go through the same
 * callbacks as decoded ones, so a scanner can be used without a camera.
 */
import {useEffect, useEffectEvent, useRef} from 'react'
import {offerKnob} from '../simulator/index.web'
import {codeIn, prepareDecoder} from './decoder.web'
import type {CodeCameraProps} from './types'

const BETWEEN_FRAMES = 150

// For a computer without a camera, or a person without a label.
const readers = new Set<(text: string) => void>()
offerKnob('showCode', (text: string) => {
  // An empty text is dropped, as onRead promises never to get one; the answer tells whether a
  // scanner is open.
  for (const read of readers) if (text) read(text)
  return readers.size > 0
})

async function watch(video: HTMLVideoElement, signal: AbortSignal, read: (text: string) => void) {
  // Absent on an address that the browser doesn't trust.
  const stream = await navigator.mediaDevices?.getUserMedia({video: {facingMode: 'environment', width: {ideal: 1280}}})
  if (!stream) return
  const [track] = stream.getVideoTracks()
  // The person may grant the camera after the unmount. The abort event has passed by then, so a
  // listener would leave the camera running.
  if (signal.aborted) return track.stop()
  signal.addEventListener('abort', () => track.stop())

  video.srcObject = stream
  await Promise.all([video.play(), prepareDecoder()])
  const canvas = document.createElement('canvas')
  const context = canvas.getContext('2d', {willReadFrequently: true}) as CanvasRenderingContext2D
  while (!signal.aborted) {
    if (track.readyState === 'ended') throw new Error('the camera has gone')
    Object.assign(canvas, {width: video.videoWidth, height: video.videoHeight})
    context.drawImage(video, 0, 0)
    const text = await codeIn(context.getImageData(0, 0, canvas.width, canvas.height))
    // The unmount may have come while the frame was being decoded.
    if (text && !signal.aborted) read(text)
    await new Promise(resolve => setTimeout(resolve, BETWEEN_FRAMES))
  }
}

export function CodeCamera({onRead, onStop}: CodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null)
  // Effect events call the latest handlers without being dependencies; otherwise new handlers
  // would restart the camera.
  const read = useEffectEvent(onRead)
  const stop = useEffectEvent(onStop)

  useEffect(() => {
    const end = new AbortController()
    const reader = (text: string) => read(text)
    readers.add(reader)
    watch(video.current as HTMLVideoElement, end.signal, reader).catch((error: Error) => {
      // Without a camera the scanner stays open, waiting for showCode.
      if (end.signal.aborted || error.name === 'NotFoundError') return
      console.warn('the camera has failed', error)
      stop(error.name === 'NotAllowedError' ? 'refused' : 'failed')
    })
    return () => {
      readers.delete(reader)
      end.abort()
    }
  }, [])

  return <video ref={video} muted playsInline aria-hidden tabIndex={-1} style={filling} />
}

const filling = {position: 'absolute', width: '100%', height: '100%', objectFit: 'cover'} as const
