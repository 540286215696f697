/*
 * Builds one group of the stack: shared screen options and a table from route name to component.
 * All but one of the components are imported directly; `baseWebView` is got from a remote
 * application, by the names of its container and its screen.
 */
import {AccountListView} from '@tamo/business-base/screens/account'
import {TestComponents} from '@tamo/business-base/screens/demo'
import {ComponentCenterScreen, CustomModuleScreen} from '@tamo/business-base/screens/home'
import {TodoListScreen} from '@tamo/business-base/screens/messages'
import {NoNetWork} from '@tamo/business-base/screens/no-network'
import {AppSearchScreen} from '@tamo/business-base/screens/workbench'
import type {ScreenGroup} from '@tamo/core/navigation'
import {getRemoteComponent} from '@tamo/remote/screen'
import {styles} from '@tamo/theme/base'

/**
 * `headerShown` stands after the spread so that it wins over whatever the header styles bring
 * along.
 */
export const getBaseScreen = (): ScreenGroup => ({
  screenOptions: {...styles.headerBar, headerShown: false, headerTitleAlign: 'center'},
  screens: {
    customModule: CustomModuleScreen,
    componentCenter: ComponentCenterScreen,
    Message: TodoListScreen,
    Search: AppSearchScreen,
    baseWebView: getRemoteComponent('RemoteAppBase', 'BaseWebView'),
    NoNetWork,
    AccountListView,
    TestComponents,
  },
})
