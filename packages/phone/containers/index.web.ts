import type {ContainerLoader, ContainerModule, ScriptResolver} from './types'

export type {ContainerModule, ScriptResolver} from './types'

type Container = {
  init(shareScope: unknown): Promise<void>
  get(module: string): Promise<() => ContainerModule>
}

declare const __webpack_init_sharing__: (scope: string) => Promise<void>
declare const __webpack_share_scopes__: Record<string, unknown>

const resolvers = new Map<string, ScriptResolver>()
const loading = new Map<string, Promise<ContainerModule>>()

const runScript = (address: string) =>
  new Promise<void>((loaded, failed) => {
    const script = document.createElement('script')
    script.src = address
    script.onload = () => loaded()
    script.onerror = () => {
      script.remove()
      failed(new Error(`no script at ${address}`))
    }
    document.head.append(script)
  })

async function load(name: string) {
  const resolve = resolvers.get(name)
  if (!resolve) throw new Error(`nothing tells where ${name} lies`)
  await runScript(await resolve(name))
  const container = (globalThis as unknown as Record<string, Container>)[name]
  await __webpack_init_sharing__('default')
  await container.init(__webpack_share_scopes__.default)
  return (await container.get('./App'))()
}

export const containerLoader: ContainerLoader = {
  setResolver: (container, resolve) => void resolvers.set(container, resolve),
  load(name) {
    const running = loading.get(name) ?? load(name)
    loading.set(name, running)
    running.catch(() => loading.delete(name))
    return running
  },
}
