/*
 * Registers the notice list for signed-in people and the to-do list among the base screens, both
 * through one dynamic import.
 */
import {type Feature, screensOf} from '@tamo/core/navigation'

declare module '@tamo/core/navigation/routes' {
  interface HostRoutes {
    Message: undefined
    noticeMessage: undefined
  }
}

const screen = screensOf(() => import('.'))

export default {
  signedIn: {noticeMessage: screen('NoticeMessage')},
  base: {Message: screen('TodoListScreen')},
} satisfies Feature
