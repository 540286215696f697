/*
 * Loads remote applications in the browser: a resolver gives the script's address, the installed
 * files give its bytes, and the signature check comes before anything runs. A running script
 * leaves its container on the global object, where it is given the shared scope before modules are
 * taken from it.
 */
import {installed} from '../updater/installed.web'
import {publicKey} from './publicKey'
import {offerRooms, readRoom, sharedScope} from './sharing'
import {checkedScript} from './signature'
import type {ContainerLoader, ScriptResolver} from './types'

export type {ContainerModule, Rooms} from './types'

type Container = {
  init(shareScope: unknown): Promise<void>
  get<Module>(module: string): Promise<() => Module>
}

const resolvers = new Map<string, ScriptResolver>()
const opened = new Map<string, Promise<Container>>()

async function loadScript(scriptId: string, container: string) {
  const resolve = resolvers.get(container)
  if (!resolve) throw new Error(`nothing tells where ${container} lies`)
  // An entry script is asked for without a container; a further one names the container it belongs
  // to.
  const address = await resolve(scriptId, scriptId === container ? undefined : container)
  const code = await checkedScript(await installed.read(new URL(address).pathname), publicKey)
  const script = document.createElement('script')
  script.textContent = `${new TextDecoder().decode(code)}\n//# sourceURL=${address}`
  // An inline script runs while it is being appended, so its element can go at once.
  document.head.append(script)
  script.remove()
}

// Containers ask here for their further scripts.
Object.assign(globalThis, {loadContainerScript: loadScript})

async function open(name: string) {
  const [scope] = await Promise.all([sharedScope(), loadScript(name, name)])
  const container = (globalThis as unknown as Record<string, Container | undefined>)[name]
  if (!container) throw new Error(`the script of ${name} brought no container`)
  await container.init(scope)
  return container
}

export const containerLoader: ContainerLoader = {
  offerRooms,
  readRoom,
  setResolver: (container, resolve) => void resolvers.set(container, resolve),
  async load<Module>(name: string, module = './App') {
    // Keeping the promise lets simultaneous loads share one container, initialised once; a failed
    // one is forgotten, so that the next load tries afresh.
    const container = opened.get(name) ?? open(name)
    opened.set(name, container)
    container.catch(() => opened.delete(name))
    return (await (await container).get<Module>(module))()
  },
}
