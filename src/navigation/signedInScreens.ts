/*
 * Lists the groups of screens for the stack of a signed-in person: the home and the selectors, the
 * groups of the features, a screen for each application route of the menu, and a few more.
 * Application screens are made from their route names alone, so a new menu entry needs no change
 * here.
 */
import {PrivacyDetail} from '@tamo/business-base/screens/account'
import {BoardScreen} from '@tamo/business-base/screens/board'
import {Demo} from '@tamo/business-base/screens/demo'
import {NoticeMessage} from '@tamo/business-base/screens/messages'
import {
  DepartmentTreeSelect,
  FilterTempate,
  OrganizationSelect,
  PageSelector,
} from '@tamo/business-base/screens/selection'
import type {ApplicationFields} from '@tamo/common/config/remoteRoute'
import type {ScreenGroup} from '@tamo/core/navigation'
import {settings} from '@tamo/core/settings'
import '@tamo/core/stores/published'
import {getRemoteComponent} from '@tamo/remote/screen'
import {RightDrawerScreen} from '../home'
import {applicationRoutes} from './applicationRoutes'
import {getHeaderScreens} from './getHeaderScreens'

const plain = (screens: ScreenGroup['screens']): ScreenGroup => ({screenOptions: {headerShown: false}, screens})

/**
 * The part before the first dot names the container, the rest the screen:
 * `RemoteAppErp.StoreOrder` asks `RemoteAppErp` for `StoreOrder`. Further dots stay in the
 * screen's name.
 */
function applicationScreen(route: string) {
  const [container, ...screen] = route.split('.')
  return [route, getRemoteComponent(container, screen.join('.'))] as const
}

/**
 * A route that is in the menu and among the sample routes is made into a component once, thanks to
 * the `Set`.
 */
export const signedInScreens = (menu: ApplicationFields): ScreenGroup[] => [
  plain({
    Home: RightDrawerScreen,
    pageSelector: PageSelector,
    organizationSelect: OrganizationSelect,
    departmentSelect: DepartmentTreeSelect,
    filterTemplatePage: FilterTempate,
    Board: BoardScreen,
  }),
  ...getHeaderScreens().map(group => group()),
  plain(
    Object.fromEntries([...new Set([...applicationRoutes(menu), ...settings.sampleRoutes])].map(applicationScreen)),
  ),
  plain({noticeMessage: NoticeMessage, Agreement: PrivacyDetail, SmartTableDemoV2: Demo}),
]
