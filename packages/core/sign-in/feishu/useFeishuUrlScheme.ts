import {useUrlScheme} from '@tamo/core/links'
import {TAMOStorage} from '@tamo/core/storage'
import {emit} from '@tamo/phone/events'
import {systemWindows} from '@tamo/phone/system-windows'
import {useEffect} from 'react'
import {socialLogin} from '../socialLogin'
import {feishuLoginManager, setFeishuLoginHooks} from './FeishuLoginManager'
import {useFeishuLogin} from './useFeishuLogin'

/** An approval opens for the person whom Feishu knows, whoever is signed in at the moment. */
function openApproval(query: Record<string, string>) {
  if (Object.keys(query).length) {
    const params = {onlyCenter: true, fromExternal: {...query}}
    TAMOStorage.setUrlSchemeParams({page: 'RemoteAppBpm.OA_H5_PAGE', params})
  }
  console.log('触发登出-8')
  emit('logOut')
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
