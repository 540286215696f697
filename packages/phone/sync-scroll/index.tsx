/*
 * Chooses how two scroll views are kept together: by the native `SyncScroll` view where the build
 * has it, otherwise by script. The choice falls once, on import, so a component calls the same
 * hooks in each render. In the native way the lists' scroll events serve only to tell the offset.
 */
import {useEffect, useRef} from 'react'
import {findNodeHandle, requireNativeComponent, type ScrollView, UIManager, type View} from 'react-native'
import type {OnScroll, UseSyncScroll} from './types'
import {useScriptedSync} from './useScriptedSync'

function nativeSync(): UseSyncScroll {
  const SyncScroll = requireNativeComponent('SyncScroll')

  return function useNativeSync(onOffset) {
    const main = useRef<ScrollView>(null)
    const slide = useRef<ScrollView>(null)
    const sync = useRef<View>(null)

    useEffect(() => {
      const smartTableMainTag = main.current?.getScrollableNode()
      const smartTableSlideTag = slide.current?.getScrollableNode()
      const smartTableSyncTag = findNodeHandle(sync.current)
      // The effect runs once, after mounting. If one of the three views is missing then, nothing
      // is linked, and no later render tries again.
      if (!smartTableMainTag || !smartTableSlideTag || !smartTableSyncTag) return
      const tags = {smartTableMainTag, smartTableSlideTag, smartTableSyncTag}
      UIManager.dispatchViewManagerCommand(smartTableSyncTag, 'syncScrollViews', [tags])
    }, [])

    const onScroll: OnScroll = ({nativeEvent}) => onOffset(nativeEvent.contentOffset.y)
    return {view: <SyncScroll ref={sync} />, main: {ref: main, onScroll}, slide: {ref: slide, onScroll}}
  }
}

export const useSyncScroll = UIManager.hasViewManagerConfig('SyncScroll') ? nativeSync() : useScriptedSync
