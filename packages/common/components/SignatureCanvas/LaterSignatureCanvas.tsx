import {later} from '@tamo/core/navigation'
import {useEffect, useImperativeHandle, useState} from 'react'
import type {SignatureCanvasHandle, SignatureCanvasProps} from './index'

const Canvas = later(async () => (await import('./index')).default)

/** Fetches the canvas when it is first drawn. The reference is there at once: what it is asked meanwhile is done then. */
export function LaterSignatureCanvas({ref, ...props}: SignatureCanvasProps) {
  const [canvas, setCanvas] = useState<SignatureCanvasHandle | null>(null)
  const [asked, setAsked] = useState(false)
  useImperativeHandle(ref, () => ({clearAndResign: () => setAsked(true)}), [])

  useEffect(() => {
    if (!canvas || !asked) return
    setAsked(false)
    canvas.clearAndResign()
  }, [canvas, asked])

  return <Canvas {...props} ref={setCanvas} />
}
