import {Portal} from '@tamo/theme/floating'
import {type ComponentProps, type ComponentType, createContext, useContext} from 'react'
import {FormProvider, useFormContext} from 'react-hook-form'
import {TamoAppProvider} from './useLocale'

/** A `TamoForm` puts its own in here, so that pages without one do without its library. */
export const PortalContext = createContext<ComponentType<ComponentProps<typeof Portal>>>(Portal)

/** What floats follows the theme of its owner, and belongs to the forms around it. */
export function ThemedPortal({children, ...portal}: ComponentProps<typeof Portal>) {
  const theme = useContext(TamoAppProvider)
  const OwnersPortal = useContext(PortalContext)
  const form = useFormContext()
  return (
    <OwnersPortal {...portal}>
      <TamoAppProvider value={theme}>
        {form ? <FormProvider {...form}>{children}</FormProvider> : children}
      </TamoAppProvider>
    </OwnersPortal>
  )
}
