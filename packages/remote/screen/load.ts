/*
 * Loads a remote application for the screen: asks for the connection first, then runs the import
 * and hands back its default export or an error.
 */
import {network} from '@tamo/phone/network'
import type {ComponentType} from 'react'
import type {RemoteAppConfigEntry} from '../containers'
import {NotInstalledError} from '../versions'

export type Loaded = {component: ComponentType<Record<string, unknown>>} | {error: Error}

/** Never fails: whatever goes wrong becomes the failure that the screen shows. */
export async function loadContainer(name: string, {importFn}: RemoteAppConfigEntry): Promise<Loaded> {
  try {
    if (!(await network.isConnected())) {
      console.warn(`Network not connected, cannot load ${name}`)
      return {error: new Error('无网络连接')}
    }
    return {component: (await importFn()).default}
  } catch (cause) {
    console.error(`Failed to load ${name}:`, cause)
    // A NotInstalledError keeps its words for the person; other causes are told in the log only.
    return {error: cause instanceof NotInstalledError ? cause : new Error('未知错误')}
  }
}
