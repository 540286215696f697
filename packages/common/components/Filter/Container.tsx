/*
 * Shows its children in a popup above the keyboard's space, and puts the keyboard away when the
 * popup opens or goes.
 */
import {TamoPopup} from '@tamo/tamo/popup'
import {type ReactNode, useEffect} from 'react'
import {Keyboard, StyleSheet} from 'react-native'

type ContainerProps = {visible?: boolean; onClose?: () => void; renderMode?: string; children?: ReactNode}

export function Container({visible, onClose, renderMode = 'popupBottom', children}: ContainerProps) {
  useEffect(() => {
    if (!visible) return
    // The keyboard belongs to a field that is covered now, or put away.
    Keyboard.dismiss()
    // Runs when `visible` turns false, and on unmounting while open.
    return () => Keyboard.dismiss()
  }, [visible])

  // Has to stay below the effect, as hooks may not follow an early return.
  if (renderMode !== 'popupBottom') return null
  return (
    <TamoPopup lasting role="dialog" visible={visible} onClose={onClose} style={styles.popup}>
      {children}
      <TamoPopup.KeyboardShim />
    </TamoPopup>
  )
}

const styles = StyleSheet.create({popup: {maxHeight: '100%'}})
