import {hasInitialUrlScheme} from '@tamo/core/links'
import {authModel} from '@tamo/core/session'
import {useAliOnepass} from '@tamo/core/sign-in'
import {useEffect, useRef} from 'react'

/** Offers the sign-in with the phone's own number, unless a link opened the app, which has a sign-in of its own. */
export function useOneTapStart() {
  const {init} = useAliOnepass(authModel.isLoggedIn)
  const begin = useRef(init)

  useEffect(() => {
    if (authModel.isLoggedIn) return
    const timer = setTimeout(async () => {
      try {
        if (await hasInitialUrlScheme()) {
          return console.log('NavigationStack: 检测到 URL Scheme 参数，跳过一键登录初始化')
        }
        console.log('NavigationStack: 没有 URL Scheme 参数，执行一键登录初始化')
      } catch (error) {
        console.warn('NavigationStack: 检测 URL Scheme 失败，继续执行一键登录初始化:', error)
      }
      begin.current()
    }, 100)
    return () => clearTimeout(timer)
  }, [])
}
