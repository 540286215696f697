import {lendFocus} from '@tamo/phone/dialog-keys/index.web'
import {useLayoutEffect, useRef} from 'react'
import {View} from 'react-native'
import type {LayerViewProps} from './LayerView'

/** The library's views don't take the event. */
export function LayerView({onChange, 'aria-hidden': hidden, ...view}: LayerViewProps) {
  const layer = useRef<HTMLDivElement>(null)
  const takeBack = useRef<() => void>(undefined)
  useLayoutEffect(() => {
    if (hidden) takeBack.current = lendFocus(layer.current)
    else takeBack.current?.()
  }, [hidden])
  return (
    <div ref={layer} inert={hidden} style={{display: 'contents'}} onChange={onChange}>
      <View {...view} />
    </div>
  )
}
