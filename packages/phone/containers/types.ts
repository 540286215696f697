import type {ComponentType} from 'react'

/** Root module of a container. */
export type ContainerModule<Props = Record<string, unknown>> = {default: ComponentType<Props>}

/** Gives the address of a container's entry script, or of one of its further scripts. */
export type ScriptResolver = (scriptId: string, container?: string) => Promise<string>

/** What applications import from the app, by name. Each is loaded when the first of them asks. */
export type Rooms = Record<string, () => Promise<unknown>>

export type ContainerLoader = {
  /** Tells where the rooms are, which are wanted only once a container is loaded. */
  offerRooms(fetch: () => Promise<{default: Rooms}>): void
  readRoom(name: string): Promise<void>
  setResolver(container: string, resolve: ScriptResolver): void
  /** Gives the root module, or another one that the container offers. */
  load<Module = ContainerModule>(container: string, module?: string): Promise<Module>
}
