import bundlePreloader from '@tamo/remote/preloader'
import {useEffect} from 'react'

/** The work that begins with the home page and draws nothing. */
export function useChores() {
  useEffect(() => {
    const timer = setTimeout(() => bundlePreloader.preloadEssentialApps(), 1000)
    return () => clearTimeout(timer)
  }, [])
}
