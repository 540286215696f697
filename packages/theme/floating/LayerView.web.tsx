/*
 * Wraps the view in a plain `div` that hears changes bubbling up, and closes the layer to keys
 * while it is hidden.
 */
import {closeToKeys} from '@tamo/phone/dialog-keys/index.web'
import {useLayoutEffect, useRef} from 'react'
import {View} from 'react-native'
import type {LayerViewProps} from './LayerView'

/** The library's views don't take the event. */
export function LayerView({onChange, 'aria-hidden': hidden, ...view}: LayerViewProps) {
  const layer = useRef<HTMLDivElement>(null)
  const reopen = useRef<() => void>(undefined)
  useLayoutEffect(() => {
    // What `closeToKeys` returns is kept, to be called once `hidden` ends.
    if (hidden && layer.current) reopen.current = closeToKeys(layer.current)
    else reopen.current?.()
  }, [hidden])
  return (
    <div ref={layer} style={{display: 'contents'}} onChange={onChange}>
      <View {...view} />
    </div>
  )
}
