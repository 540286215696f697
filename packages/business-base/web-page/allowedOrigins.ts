import {settings} from '@tamo/core/settings'
import {originOf} from '@tamo/phone/web-view/origins'

/** Pages of these origins learn who is signed in, and may use the phone. */
export function allowedOrigins() {
  const {pageOrigins, webHosts, boardHosts, webFrontEndUrl, mediaSites} = settings
  const named = [webHosts, boardHosts, mediaSites].flatMap(group => Object.values(group).flat())
  return [...new Set((pageOrigins ?? [...named, webFrontEndUrl]).map(originOf))].filter(Boolean)
}
