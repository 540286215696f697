/*
 * Loads the essential applications one after another in the background and keeps their components
 * in memory for the screens. `preloadApp` joins a running preload or starts one; each attempt
 * checks the network, imports the container and races a time limit, and the retries go around
 * that. The outcome goes into a status table, which is also written to the key-value store. After
 * the applications, the shared kits are read, once the other loads have ended.
 */
import {loadsEnded} from '@tamo/core/requests'
import {containerLoader} from '@tamo/phone/containers'
import {afterInteractions} from '@tamo/phone/interactions'
import {keyValueStore} from '@tamo/phone/key-value'
import {network} from '@tamo/phone/network'
import type {ComponentType} from 'react'
import {type RemoteAppConfigEntry, remoteAppsConfig} from '../containers'

type Root = ComponentType<Record<string, unknown>>

export type PreloadStatus = {
  loaded: boolean
  loading: boolean
  error?: string
  timestamp: number
  component?: Root
}

/** Nearly every screen is made of them, and the first one would wait for both. */
const kits = ['@tamo/common', '@tamo/tamo']

const storedUnder = 'bundlePreloadStatus'
/**
 * Holds for one attempt, not for all the retries together.
 */
const timeLimit = 30_000

const networkWords =
  'network timeout connection fetch load enotfound econnrefused etimedout err_network err_internet_disconnected'.split(
    ' ',
  )

/**
 * An error with an empty message gives its text form, "Error", so the stored reason is not empty.
 */
const messageOf = (failure: unknown) => (failure instanceof Error && failure.message) || String(failure)

/** Loads the containers that everybody opens before the first tap on one of their screens. Never downloads. */
export class BundlePreloader {
  preloadStatus = new Map<string, PreloadStatus>()
  /**
   * Holds only what is running; an entry goes as soon as its preload has ended either way.
   */
  preloadPromises = new Map<string, Promise<Root>>()
  /**
   * Lives in memory alone. A stored status may say `loaded` after a restart while nothing is here,
   * hence the double check in `isAppPreloaded`.
   */
  componentCache = new Map<string, Root>()
  essentialApps = ['RemoteAppBase', 'RemoteAppErp']
  maxRetries = 3
  retryDelay = 2000

  constructor() {
    // Not awaited, as a constructor can't wait. The method catches its own errors, so no rejection
    // is left unhandled.
    this.loadPreloadStatus()
  }

  delay(milliseconds: number) {
    return new Promise<void>(done => setTimeout(done, milliseconds))
  }

  async preloadEssentialApps() {
    const total = this.essentialApps.length
    console.log('🚀 Starting essential apps preload...')
    await this.delay(2000)
    let count = 0
    for (const id of this.essentialApps) {
      // `preloadApp` gives false rather than failing, so one bad application doesn't keep the next
      // from its turn.
      if (await this.preloadApp(id)) console.log(`✅ Successfully preloaded ${id} (${++count}/${total})`)
      await this.delay(500)
    }
    console.log(`✅ Essential apps preload completed: ${count}/${total} successful`)
    await this.readKits()
  }

  private async readKits() {
    await loadsEnded()
    for (const kit of kits) {
      await new Promise<void>(done => void afterInteractions(done))
      // The first screen that needs it asks again.
      await containerLoader.readRoom(kit).catch(error => console.warn(`${kit} was not read ahead:`, error))
    }
  }

  async manualPreload(ids: string[]) {
    await Promise.all(ids.map(id => this.preloadApp(id)))
  }

  async preloadApp(id: string): Promise<boolean> {
    const entry = remoteAppsConfig[id]
    if (!entry) {
      console.warn(`App ${id} not found in remoteAppsConfig`)
      return false
    }
    if (this.isAppPreloaded(id)) return true
    const running = this.preloadPromises.get(id)
    // A second caller shares the running preload and gets its outcome as true or false. Logging
    // and storing stay with the first.
    if (running)
      return running.then(
        () => true,
        () => false,
      )

    this.setStatus(id, {loaded: false, loading: true})
    const preload = this.executeWithRetry(() => this.executePreload(id, entry.importFn), id)
    // Nothing is awaited between the lookup above and this line, so two calls in a row can't both
    // start a load.
    this.preloadPromises.set(id, preload)
    try {
      const component = await preload
      this.componentCache.set(id, component)
      this.setStatus(id, {loaded: true, loading: false, component})
      console.log(`✅ Successfully preloaded ${id}`)
      return true
    } catch (failure) {
      this.setStatus(id, {loaded: false, loading: false, error: messageOf(failure)})
      if (this.isNetworkError(failure)) {
        console.warn(`🌐 Network error while preloading ${id} (after ${this.maxRetries} retries):`, messageOf(failure))
      } else {
        console.error(`❌ Failed to preload ${id}:`, failure)
      }
      return false
    } finally {
      this.preloadPromises.delete(id)
      // The first caller gets its answer only when the status is stored. Saving catches its own
      // errors and so can't change that answer.
      await this.savePreloadStatus()
    }
  }

  isAppPreloaded(id: string) {
    return Boolean(this.preloadStatus.get(id)?.loaded && this.componentCache.has(id))
  }

  getPreloadedComponent(id: string) {
    return this.componentCache.get(id)
  }

  getPreloadStatus() {
    // A copy of the table: removing an entry from it changes nothing here, but the status objects
    // are the same ones.
    return new Map(this.preloadStatus)
  }

  async clearPreloadCache() {
    this.preloadStatus.clear()
    this.preloadPromises.clear()
    this.componentCache.clear()
    await keyValueStore.removeItem(storedUnder)
  }

  /** One attempt. */
  async executePreload(id: string, importFn: RemoteAppConfigEntry['importFn']): Promise<Root> {
    let timer: ReturnType<typeof setTimeout> | undefined
    const tooLate = new Promise<never>((_, fail) => {
      timer = setTimeout(() => fail(new Error(`Preload timeout for ${id}`)), timeLimit)
    })
    try {
      // A timeout ends the wait, not the import, which can't be called off and may still finish
      // later.
      return await Promise.race([this.load(id, importFn), tooLate])
    } catch (failure) {
      // `isNetworkError` searches this text too, and finds "load" in it. That is how the missing
      // network, whose own message is Chinese, comes to be tried again.
      throw new Error(`Failed to load ${id}: ${messageOf(failure)}`)
    } finally {
      // Otherwise the timer would run on for the rest of its 30 seconds after a quick load.
      clearTimeout(timer)
    }
  }

  private async load(id: string, importFn: RemoteAppConfigEntry['importFn']) {
    // Asked in each attempt, so a retry succeeds once the network is back.
    if (!(await network.isConnected())) throw new Error('无网络连接')
    const module = await importFn()
    const component: unknown = module?.default ?? module
    if (!component) throw new Error(`Invalid component returned for ${id}: there is no component`)
    // Objects pass as well, since React's `memo` and `forwardRef` give objects, not functions.
    if (typeof component !== 'function' && typeof component !== 'object') {
      throw new Error(`Invalid component type for ${id}: ${typeof component}`)
    }
    return component as Root
  }

  async executeWithRetry<T>(operation: () => Promise<T>, id: string, attempt = 0): Promise<T> {
    try {
      return await operation()
    } catch (failure) {
      if (!this.isNetworkError(failure) || attempt >= this.maxRetries) throw failure
      console.log(`🔄 Retry ${attempt + 1}/${this.maxRetries} for ${id} due to network error:`, failure)
      // The pause grows with each attempt: 2, 4 and 6 seconds. With `maxRetries` at 3, the fourth
      // failure is thrown after 12 seconds of waiting.
      await this.delay(this.retryDelay * (attempt + 1))
      return this.executeWithRetry(operation, id, attempt + 1)
    }
  }

  isNetworkError(failure: unknown) {
    if (!failure) return false
    const message = messageOf(failure).toLowerCase()
    return networkWords.some(word => message.includes(word))
  }

  private setStatus(id: string, status: Omit<PreloadStatus, 'timestamp'>) {
    this.preloadStatus.set(id, {...status, timestamp: Date.now()})
  }

  async loadPreloadStatus() {
    try {
      const stored: Record<string, PreloadStatus> = JSON.parse((await keyValueStore.getItem(storedUnder)) ?? '{}')
      for (const [id, status] of Object.entries(stored)) {
        // A preload that began meanwhile knows better.
        if (!this.preloadStatus.has(id)) this.preloadStatus.set(id, status)
      }
    } catch (error) {
      console.error('Failed to load preload status:', error)
    }
  }

  async savePreloadStatus() {
    try {
      // The component is left out, as code can't be kept as JSON.
      const statuses = [...this.preloadStatus].map(([id, {component: _, ...status}]) => [id, status])
      await keyValueStore.setItem(storedUnder, JSON.stringify(Object.fromEntries(statuses)))
    } catch (error) {
      console.error('Failed to save preload status:', error)
    }
  }
}

/**
 * One instance for all who import it, so they share the cache; the import alone already begins to
 * read the stored statuses.
 */
const bundlePreloader = new BundlePreloader()

export default bundlePreloader
