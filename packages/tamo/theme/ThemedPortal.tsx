import {Portal} from '@tamo/theme/floating'
import {type ComponentProps, useContext} from 'react'
import {TamoAppProvider} from './useLocale'

/** What floats follows the theme of its owner. */
export function ThemedPortal({children, ...portal}: ComponentProps<typeof Portal>) {
  const theme = useContext(TamoAppProvider)
  return (
    <Portal {...portal}>
      <TamoAppProvider value={theme}>{children}</TamoAppProvider>
    </Portal>
  )
}
