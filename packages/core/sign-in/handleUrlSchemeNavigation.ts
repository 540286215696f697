/*
 * Takes the page and parameters that a link left in storage and interrupts the navigation with
 * them, or with Home if no page is named.
 */
import {rootNavigation} from '@tamo/core/navigation'
import {TAMOStorage} from '@tamo/core/storage'

/** Opens the page that a link left waiting for this sign-in. */
export async function handleUrlSchemeNavigation() {
  try {
    const waiting = await TAMOStorage.getAndRemoveUrlSchemeParams()
    if (!waiting) return
    const {page, params} = waiting
    // The page gets this as JSON text: {id: "7"} becomes '{"id":"7"}', and undefined stays
    // undefined.
    const fromExternal = JSON.stringify(params?.fromExternal)
    if (page) rootNavigation.interrupt(page, {params: {onlyCenter: true, fromExternal}})
    else rootNavigation.interrupt('Home', waiting)
  } catch (error) {
    console.warn('the page of the link was not opened', error)
  }
}
