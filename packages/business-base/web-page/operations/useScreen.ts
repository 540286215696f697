import {ScreenShotCtr} from '@tamo/core/screenshots'
import {orientation} from '@tamo/phone/orientation'
import {colors} from '@tamo/theme/constants'
import {PlaceContext, useInView, useIsInView} from '@tamo/theme/floating'
import {use, useEffect, useId, useLayoutEffect, useRef} from 'react'
import {fieldsIn} from '../fieldsIn'
import type {PageContext, PageService} from '../types'

const allowScreenshots = (allow: boolean) =>
  ScreenShotCtr.setScreenShotShouldEnable(allow).catch(error => console.warn('the screenshot switch failed', error))

/** The open pages that forbid screenshots: one that closes over them must not lift that. */
const forbidding = new Set<string>()

/** The open pages that want landscape, each with the question whether it is in view. */
const wide = new Map<string, () => boolean>()

function hold(landscape: boolean) {
  if (landscape) orientation.toLandscape()
  else orientation.toPortrait()
}

/**
 * What a page may do to the phone's screen. When it closes, the phone is upright again and takes screenshots, unless
 * another open page wants it otherwise.
 */
export function useScreen({sendMessageToH5, close, statusBar}: PageContext): PageService['operations'] {
  const page = useId()
  const inView = useInView()
  const isInView = useIsInView()
  const {screen} = use(PlaceContext)
  const isLandscape = useRef(false)
  const hasTurned = useRef(false)
  const clearing = useRef<ReturnType<typeof setTimeout>>(undefined)

  function turn(landscape: boolean) {
    if (isInView()) hold(landscape)
    hasTurned.current = true
    statusBar.change({hidden: landscape})
    if (landscape) wide.set(page, isInView)
    else wide.delete(page)
    isLandscape.current = landscape
  }

  function setScreenshots(allow: boolean) {
    if (allow) forbidding.delete(page)
    else forbidding.add(page)
    return allowScreenshots(allow)
  }

  function releaseScreenshots() {
    forbidding.delete(page)
    allowScreenshots(!forbidding.size)
  }

  // What lay over it may have turned the phone, and the page may have asked meanwhile.
  useEffect(() => {
    if (inView && hasTurned.current) turn(wide.has(page))
  }, [inView])
  // Before anything that closes in the same step asks.
  useLayoutEffect(() => {
    if (wide.has(page)) wide.set(page, isInView)
  }, [isInView])

  useEffect(() => {
    const stop = orientation.listen(landscape => {
      isLandscape.current = landscape
    })
    return () => {
      stop()
      clearTimeout(clearing.current)
      wide.delete(page)
      // A screen that comes into view, or lies over this one, is held by the app's navigation.
      if (screen?.isFocused() ?? true) hold([...wide.values()].some(isShown => isShown()))
      releaseScreenshots()
    }
  }, [])

  return {
    rotatePage(data) {
      // Null and an empty text would count as 0.
      const dir = Number.parseFloat(String(fieldsIn(data).dir))
      if (dir === 90 || dir === 0) turn(dir === 90)
    },
    changeOrientation: () => turn(!isLandscape.current),

    setStatusBarDefault() {
      clearTimeout(clearing.current)
      statusBar.replace({style: 'light-content', color: colors.primary, translucent: true})
    },
    setStatusBarTranslucent() {
      statusBar.replace({})
      clearTimeout(clearing.current)
      clearing.current = setTimeout(
        () => statusBar.change({style: 'dark-content', color: 'transparent', translucent: true}),
        500,
      )
    },
    setStatusBarBackgroundColor(color) {
      if (!color || typeof color !== 'string') return
      statusBar.change({color})
    },

    screenShotEnable: () => setScreenshots(true),
    screenShotDisEnable: () => setScreenshots(false),
    checkUseScreenShotEnable: async () =>
      sendMessageToH5('checkUseScreenShotEnableResult', {enable: await ScreenShotCtr.checkUseScreenShotEnable()}),
    checkPageScreenShotEnable: async path =>
      sendMessageToH5('checkPageScreenShotEnableResult', {enable: await ScreenShotCtr.checkPageScreenShotEnable(path)}),

    backRN() {
      releaseScreenshots()
      close()
    },
  }
}
