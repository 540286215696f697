import {createContext, type ReactNode} from 'react'
import {View} from 'react-native'

export const UndrawnContext = createContext(false)

/** Keeps the fields of its children in the form, without their rows and controls. */
export const Undrawn = ({children}: {children?: ReactNode}) => (
  <UndrawnContext value>
    <View style={{display: 'none'}}>{children}</View>
  </UndrawnContext>
)
