import {buildSettings} from '../scripts/build/settings.mjs'
import {createControl} from './control'
import {createHome} from './home'
import {type Service, serve} from './http'
import {createIdentity} from './identity'
import {createOldAccounts} from './oldAccounts'

export {people} from './seed/people'

/** The services that the app talks to, with a memory of their own for each call of this function. */
export async function startServices({port = 0, more = []}: {port?: number; more?: Service[]} = {}) {
  const {BuildConfig, reviewTel} = buildSettings()
  const identity = createIdentity({clientSecret: BuildConfig.CLIENT_SECRET, reviewTel})
  const control = createControl(identity)
  const server = await serve(
    [...more, control.service, ...identity.services, ...createOldAccounts(identity), createHome(identity)],
    port,
  )
  return {...server, identity, fail: control.fail}
}
