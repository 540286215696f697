import {emit} from '@tamo/phone/events'

/** Pages that open in a drawer around the caller, in place of a screen of their own. */
export const preWebView = {
  workOrderClientADD: {url: '/workOrderClient/add', auth: ['工单管理/发起工单', '编辑']},
}

type Navigation = {getParent(id: string): {openDrawer?(): void} | undefined}

/** Hands a web page over to the drawer. True: the caller has nothing left to open. */
export function handlePreloadPage(navigation: Navigation, {path, appType}: {path: string; appType: string}) {
  emit('h5PageOnChange', {pathName: path, appType})
  setTimeout(() => navigation.getParent('WebViewDrawer')?.openDrawer?.(), 500)
  return true
}
