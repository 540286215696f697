import {Federated, ScriptManager} from '@callstack/repack/client'
import {publicKey} from './publicKey'
import {applicationScope, offerRooms, readRoom, sharedScope} from './sharing'
import type {ContainerLoader} from './types'

export type {ContainerModule, Rooms} from './types'

// The library logs its errors. Where nobody listens, it throws others in their place, without the reason.
ScriptManager.shared.on('error', () => {})

export const containerLoader: ContainerLoader = {
  offerRooms,
  readRoom,
  setResolver(container, resolve) {
    ScriptManager.shared.addResolver(
      async (scriptId, caller) => {
        if (scriptId !== container && caller !== container) return undefined
        return {
          url: await resolve(scriptId, caller),
          absolute: true,
          // The key itself is in the native package.
          verifyScriptSignature: publicKey ? 'strict' : 'off',
        }
      },
      {key: container},
    )
  },
  async load<Module>(container: string, module = './App') {
    await sharedScope()
    return Federated.importModule<Module>(container, module, applicationScope).catch(async error => {
      // It would answer with the same failure until the restart.
      await ScriptManager.shared.invalidateScripts([container])
      throw error
    })
  },
}
