import {buildSettings} from '../scripts/build/settings.mjs'
import {type Service, serve} from './http'
import {createIdentity} from './identity'

export {people} from './seed/people'

/** The services that the app talks to, with a memory of their own for each call of this function. */
export async function startServices({port = 0, more = []}: {port?: number; more?: Service[]} = {}) {
  const identity = createIdentity({clientSecret: buildSettings().BuildConfig.CLIENT_SECRET})
  const server = await serve([identity.service, ...more], port)
  return {...server, identity}
}
