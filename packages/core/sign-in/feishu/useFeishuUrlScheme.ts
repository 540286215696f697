import {useUrlScheme} from '@tamo/core/links'
import {pagesOverHome} from '@tamo/core/navigation'
import {signInNumber} from '@tamo/core/session'
import {TAMOStorage} from '@tamo/core/storage'
import {emit} from '@tamo/phone/events'
import {systemWindows} from '@tamo/phone/system-windows'
import {withdrawAlert} from '@tamo/theme/floating'
import {useEffect} from 'react'
import {Keyboard} from 'react-native'
import {personAgrees} from '../dialogs'
import {socialLogin} from '../socialLogin'
import {feishuLoginManager, setFeishuLoginHooks} from './FeishuLoginManager'
import {useFeishuLogin} from './useFeishuLogin'

const warning = '打开审批需要通过飞书重新登录，没有保存的内容会丢失，确定继续吗？'

/** An approval opens for the person whom Feishu knows, whoever is signed in at the moment. */
async function openApproval(query: Record<string, string>) {
  if (pagesOverHome() > 0) {
    // What the page has asked, or the link before, would keep this from being asked.
    withdrawAlert()
    Keyboard.dismiss()
    const signIn = signInNumber()
    const agrees = await personAgrees('$modalAlert', '打开审批', warning, '继续')
    // A sign-in that ends meanwhile takes along the question, and all that there was to lose.
    if (!agrees && signIn === signInNumber()) return
  }
  if (Object.keys(query).length) {
    const params = {onlyCenter: true, fromExternal: {...query}}
    TAMOStorage.setUrlSchemeParams({page: 'RemoteAppBpm.OA_H5_PAGE', params})
  }
  console.log('触发登出-8')
  emit('logOut', {keepsDrafts: true})
  // The sign-out may have to wait, too.
  systemWindows.afterwards(() => emit('requestFeishuLogin'))
}

/** Wires the Feishu sign-in and answers the links of approvals, for as long as the app runs. */
export function useFeishuUrlScheme() {
  const feishu = useFeishuLogin()
  useEffect(() => {
    if (feishuLoginManager.isInitialized) return
    setFeishuLoginHooks(feishu)
    feishuLoginManager.initialize(socialLogin)
  }, [feishu])
  useUrlScheme('approval', openApproval)
  return () => {}
}
