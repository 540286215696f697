/*
 * Merges the screen, navigation and other-app operations with logout, label printing and position
 * into one table keyed by method name. Positions and print results go back to the page as messages
 * of their own, not as return values.
 */
import {getSystemStore} from '@tamo/core/stores'
import {emit} from '@tamo/phone/events'
import {getPageLocation} from '../../location/getLocationInfo'
import {usePrintHook} from '../../printing'
import {fieldsIn} from '../fieldsIn'
import type {PageContext, PageService} from '../types'
import {otherApps} from './otherApps'
import {otherScreens} from './otherScreens'
import {useScreen} from './useScreen'

function logout() {
  console.log('触发登出-10')
  emit('logOut')
}

/** The operations that need no sheet or viewer in the page. */
export function usePageOperations(page: PageContext): PageService {
  const {sendMessageToH5} = page
  const screen = useScreen(page)
  const [printing] = usePrintHook()

  function showPrintPreview(data: unknown) {
    const {printData, printType} = fieldsIn(data)
    if (!Array.isArray(printData)) return console.warn('打印数据不是有效数组')
    const done = () => sendMessageToH5('printLabelsResult', {printResult: 'success', msg: '打印成功'})
    // `done` goes along with each item, so the page may hear one success per label rather than one
    // for the list.
    for (const item of printData) {
      if (item) printing(fieldsIn(item), printType, done)
      else console.warn('打印数据项为空')
    }
  }

  return {
    operations: {
      ...screen,
      ...otherScreens(page),
      ...otherApps,
      logout,
      showPrintPreview,
      // Answers from the position already in the store; one that is unset goes out as `{}`.
      getPosition: () => sendMessageToH5('positionResult', {...getSystemStore().getState().position}),
      getCurrentPosition: async () => sendMessageToH5('currentPositionResult', await getPageLocation()),
    },
  }
}
