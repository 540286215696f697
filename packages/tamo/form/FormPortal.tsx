/*
 * Draws children through a portal while keeping them tied to the form around it, by reading that
 * form's contexts here and providing them again inside.
 */
import {Portal} from '@tamo/theme/floating'
import {FieldContext, ListContext} from 'rc-field-form'
import {type ComponentProps, type Context, type ReactNode, use} from 'react'
import {PortalContext} from '../theme/ThemedPortal'
import {FormScrollProvider} from './scrollToError'
import {FormSettingProvider} from './settings'
import {ReturnedValues} from './useInitialValue'

/**
 * A context left out of this list would not be handed on to the portal's fields.
 */
const carried = [PortalContext, FieldContext, ListContext, FormSettingProvider, FormScrollProvider, ReturnedValues]

/** Its fields belong to the form around it for as long as they are there. */
export function FormPortal({children, ...portal}: ComponentProps<typeof Portal>) {
  // Each pass wraps the last, so the first context ends up innermost. `use` may be called in a
  // loop, unlike `useContext`.
  let content: ReactNode = children
  for (const Carried of carried as Context<unknown>[]) content = <Carried value={use(Carried)}>{content}</Carried>
  return <Portal {...portal}>{content}</Portal>
}
