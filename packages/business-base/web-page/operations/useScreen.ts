import {ScreenShotCtr} from '@tamo/core/screenshots'
import {orientation} from '@tamo/phone/orientation'
import {statusBar} from '@tamo/phone/status-bar'
import {colors} from '@tamo/theme/constants'
import {useEffect, useRef} from 'react'
import type {PageContext, PageService} from '../types'
import {fieldsIn} from './fieldsIn'

const allowScreenshots = (allow: boolean) =>
  ScreenShotCtr.setScreenShotShouldEnable(allow).catch(error => console.warn('the screenshot switch failed', error))

/** What a page may do to the phone's screen. When it closes, the phone is upright again and takes screenshots. */
export function useScreen({sendMessageToH5, close, dropStatusBar}: PageContext): PageService['operations'] {
  const isLandscape = useRef(false)
  const clearing = useRef<ReturnType<typeof setTimeout>>(undefined)

  function turn(landscape: boolean) {
    if (landscape) orientation.toLandscape()
    else orientation.toPortrait()
    statusBar.setHidden(landscape)
    isLandscape.current = landscape
  }

  useEffect(() => {
    const stop = orientation.listen(landscape => {
      isLandscape.current = landscape
    })
    return () => {
      stop()
      clearTimeout(clearing.current)
      turn(false)
      allowScreenshots(true)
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
      dropStatusBar()
      clearTimeout(clearing.current)
      statusBar.setTransparent(colors.primary)
      statusBar.setStyle('light-content')
    },
    setStatusBarTranslucent() {
      dropStatusBar()
      clearTimeout(clearing.current)
      clearing.current = setTimeout(() => {
        statusBar.setTransparent()
        statusBar.setStyle('dark-content')
      }, 500)
    },
    setStatusBarBackgroundColor(color) {
      if (color && typeof color === 'string') statusBar.setColor(color)
    },

    screenShotEnable: () => allowScreenshots(true),
    screenShotDisEnable: () => allowScreenshots(false),
    checkUseScreenShotEnable: async () =>
      sendMessageToH5('checkUseScreenShotEnableResult', {enable: await ScreenShotCtr.checkUseScreenShotEnable()}),
    checkPageScreenShotEnable: async path =>
      sendMessageToH5('checkPageScreenShotEnableResult', {enable: await ScreenShotCtr.checkPageScreenShotEnable(path)}),

    backRN() {
      allowScreenshots(true)
      close()
    },
  }
}
