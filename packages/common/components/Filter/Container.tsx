import {whichPhone} from '@tamo/phone/device'
import {TamoPopup} from '@tamo/tamo/popup'
import {type ReactNode, useContext, useEffect} from 'react'
import {Keyboard, useWindowDimensions} from 'react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'

type ContainerProps = {visible?: boolean; onClose?: () => void; renderMode?: string; children?: ReactNode}

export function Container({visible, onClose, renderMode = 'popupBottom', children}: ContainerProps) {
  const belowStatusBar = useWindowDimensions().height - (useContext(SafeAreaInsetsContext)?.top ?? 0)
  useEffect(() => {
    if (!visible) return
    // The keyboard belongs to a field that is covered now, or put away.
    Keyboard.dismiss()
    return () => Keyboard.dismiss()
  }, [visible])

  if (renderMode !== 'popupBottom') return null
  // The keyboard lifts the popup on an iPhone; Android shrinks the window.
  const maxHeight = whichPhone() === 'ios' ? belowStatusBar : '100%'
  return (
    <TamoPopup lasting role="dialog" visible={visible} onClose={onClose} style={{maxHeight}}>
      {children}
      <TamoPopup.KeyboardShim />
    </TamoPopup>
  )
}
