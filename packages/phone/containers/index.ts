import {Federated, ScriptManager} from '@callstack/repack/client'
import type {ContainerLoader, ContainerModule} from './types'

export type {ContainerModule, ScriptResolver} from './types'

export const containerLoader: ContainerLoader = {
  setResolver(container, resolve) {
    ScriptManager.shared.addResolver(
      async (scriptId, caller) => {
        if (scriptId !== container && caller !== container) return undefined
        return {url: await resolve(scriptId, caller), absolute: true}
      },
      {key: container},
    )
  },
  load: container => Federated.importModule<ContainerModule>(container, './App'),
}
