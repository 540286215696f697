import {type ContainerModule, containerLoader} from '@tamo/phone/containers'
import {create} from '@tamo/theme/stores'
import names from './names.json'

export type RemoteAppConfigEntry = {importFn: () => Promise<ContainerModule>; port?: unknown}

export const REMOTE_APP_NAMES: readonly string[] = names

export const HOST_APP_NAME = 'HostAppTamo'

/** Every container by name, the host's own among them: the version check walks this table. */
export const remoteAppsConfig: Record<string, RemoteAppConfigEntry | undefined> = Object.fromEntries(
  [...REMOTE_APP_NAMES, HOST_APP_NAME].map(name => [name, {importFn: () => containerLoader.load(name)}]),
)

const withoutStrip = ['RemoteAppEms', 'RemoteAppSds']

type RemoteBottomState = {
  /** Whether a white strip covers the bottom inset, by container or by container + "." + screen. */
  remoteIsBottom: Record<string, boolean | undefined>
  setRemoteIsBottom(key: string, value: boolean): void
}

export const useRemoteBottomStore = create<RemoteBottomState>(set => ({
  remoteIsBottom: Object.fromEntries(REMOTE_APP_NAMES.map(name => [name, !withoutStrip.includes(name)])),
  setRemoteIsBottom: (key, value) => set(state => ({remoteIsBottom: {...state.remoteIsBottom, [key]: value}})),
}))
