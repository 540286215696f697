import {Portal} from '@tamo/theme/floating'
import {type ComponentProps, type ComponentType, createContext, useContext} from 'react'
import {TamoAppProvider} from './useLocale'

/** A form puts its own in here, so that pages without one do without its library. */
export const PortalContext = createContext<ComponentType<ComponentProps<typeof Portal>>>(Portal)

/** What floats follows the theme of its owner, and belongs to its form. */
export function ThemedPortal({children, ...portal}: ComponentProps<typeof Portal>) {
  const theme = useContext(TamoAppProvider)
  const OwnersPortal = useContext(PortalContext)
  return (
    <OwnersPortal {...portal}>
      <TamoAppProvider value={theme}>{children}</TamoAppProvider>
    </OwnersPortal>
  )
}
