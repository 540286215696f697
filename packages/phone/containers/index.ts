import {Federated, ScriptManager} from '@callstack/repack/client'
import {publicKey} from './publicKey'
import type {ContainerLoader} from './types'

export type {ContainerModule} from './types'

export const containerLoader: ContainerLoader = {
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
  load: (container, module = './App') => Federated.importModule(container, module),
}
