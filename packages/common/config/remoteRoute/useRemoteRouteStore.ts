/*
 * Holds the downloaded menus and refreshes them from `AppRemoteRouter`. A refresh prepares the
 * directory, reads the five menus together and then stores them one after another, so readers of
 * the store switch from the built-in menus without asking for it.
 */
import {setters} from '@tamo/core/stores'
import {offerKnob} from '@tamo/phone/simulator'
import {create} from '@tamo/theme/stores'
import {combine} from 'zustand/middleware'
import AppRemoteRouter from './AppRemoteRouter'
import type {ApplicationFields, BiTabEntry, HrsTabEntry, RemoteTabGroup, SystemEntry, TabGroups} from './types'

type RemoteMenus = {
  remoteRoute: ApplicationFields | null
  hrsTabRoute: RemoteTabGroup<HrsTabEntry>[] | null
  biTabRoute: RemoteTabGroup<BiTabEntry>[] | null
  remoteSystemData: SystemEntry[] | null
  remoteTabBarData: Record<string, TabGroups> | null
  /**
   * `refreshRouter` leaves this text as it is.
   */
  remoteRouteVersion: string
}

const menus: RemoteMenus = {
  remoteRoute: null,
  hrsTabRoute: null,
  biTabRoute: null,
  remoteSystemData: null,
  remoteTabBarData: null,
  remoteRouteVersion: '本地路由',
}

/** Menus from the bundle store; while one is null, its readers show the built-in menu. */
export const useRemoteRouteStore = create(combine(menus, set => setters(menus, set)))

/**
 * Failures end in the warning below, so the returned promise resolves either way and a caller
 * can't tell from it whether the menus changed.
 */
async function refreshRouter() {
  try {
    // Has to finish before the reads start, which then run side by side.
    await AppRemoteRouter.initDir()
    const [router, hrsTab, biTab, systems, tabBar] = await Promise.all([
      AppRemoteRouter.getRouter(),
      AppRemoteRouter.getHrsTab(),
      AppRemoteRouter.getBiTab(),
      AppRemoteRouter.getStagingTab(),
      AppRemoteRouter.getStagingTabBar(),
    ])
    // Reached only when all five reads succeeded. If one rejects, no setter runs and the former
    // menus stay together as a set.
    const store = useRemoteRouteStore.getState()
    store.setRemoteRoute(router)
    store.setHrsTabRoute(hrsTab)
    store.setBiTabRoute(biTab)
    store.setRemoteSystemData(systems)
    store.setRemoteTabBarData(tabBar)
  } catch (error) {
    console.warn('刷新路由失败:', error)
  }
}

offerKnob('refreshMenus', refreshRouter)

/**
 * The wrapping object is new on each call, but `refreshRouter` is the same function throughout, so
 * effects should depend on that.
 */
export const useGetRemoteRoute = () => ({refreshRouter})
