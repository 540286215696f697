/*
 * Signs in with WeChat, whose answer arrives differently on the two systems. On Android the
 * request itself resolves with a code, which goes straight to the social login. On iOS the request
 * only starts things and the code comes through the listeners, so useWeChatLogin has to be mounted
 * for continueWithWeChat to lead anywhere there.
 */
import {BuildConfig} from '@tamo/core/settings'
import {socialLogin, socialType} from '@tamo/core/sign-in'
import {whichPhone} from '@tamo/phone/device'
import {weChatLogin, weChatSdk} from '@tamo/phone/wechat'
import {showToast} from '@tamo/theme/floating'
import {useEffect, useState} from 'react'
import {Alert} from 'react-native'

const CANCELLED = '-2'
const notInstalled = '请先安装微信应用'

const signIn = ({code}: {code: string}) => socialLogin({code, type: socialType.WECHAT})
const signInOnAndroid = async () => signIn(await weChatSdk.sendAuthRequest('snsapi_userinfo', ''))

async function pressOnAndroid() {
  try {
    if (!(await weChatSdk.isWXAppInstalled())) return showToast(notInstalled)
  } catch {
    return showToast('检查微信安装状态失败')
  }
  // The catch spans the social login too, so a refusal by our own service is told with the same
  // words as a WeChat error.
  await signInOnAndroid().catch(error => showToast(error?.code === CANCELLED ? '已取消授权登录' : '微信授权登录失败'))
}

/** Gives what the WeChat button does. On iOS it also hears the answers, whoever asked for them. */
export function useWeChatLogin() {
  const [installed, setInstalled] = useState(false)
  const [registered, setRegistered] = useState(false)
  const ios = whichPhone() === 'ios'

  useEffect(() => {
    if (!ios) return
    const log = (error: Error) => console.warn('WeChat is not set up:', error.message)
    weChatLogin.isInstalled().then(setInstalled, log)
    weChatLogin.registerApp(BuildConfig.WECHAT_APP_ID, BuildConfig.WECHAT_UNIVERSAL_LINK).then(setRegistered, log)
    // What addListeners returns becomes the effect's cleanup.
    return weChatLogin.addListeners({
      onSuccess: signIn,
      onError: message => Alert.alert('登录失败', message),
      onCancel: () => Alert.alert('登录取消', '用户取消了微信登录'),
    })
  }, [ios])

  return async () => {
    if (!ios) await pressOnAndroid()
    else if (!installed) showToast(notInstalled)
    else if (!registered) showToast('微信应用注册失败，请重试')
    else await weChatLogin.sendAuthRequest().catch(() => showToast('启动微信登录失败'))
  }
}

/** Goes on with the press that was waiting for the agreement. */
export async function continueWithWeChat() {
  // Android's cancel also ends in the catch, as the error's code isn't looked at here; on iOS a
  // cancel is told by the listener.
  try {
    if (whichPhone() !== 'ios') await signInOnAndroid()
    else if (await weChatLogin.isInstalled()) await weChatLogin.sendAuthRequest()
    else Alert.alert('提示', notInstalled)
  } catch {
    Alert.alert('登录失败', '微信登录失败，请重试')
  }
}
