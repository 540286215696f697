/*
 * Builds the script that hands a page its sign-in, theme and top inset. Session state, the token
 * record from storage and the phone's insets flow into one memoised text, which is built anew when
 * one of them changes.
 */
import {authModel, useSignInNumber} from '@tamo/core/session'
import {getToken, type TokenRecord} from '@tamo/core/storage'
import {whichPhone} from '@tamo/phone/device'
import {literal} from '@tamo/phone/web-view/origins'
import {TamoAppProvider} from '@tamo/tamo/theme'
import {use, useEffect, useMemo, useState} from 'react'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

/** `user` is the JSON text of the record. */
type Values = {token: string; user: string; themeName: string; top: number; tokenInfo?: object}

/**
 * The record travels as text, so that the same text can be parsed into `APP_DATA` and stored as
 * `userInfos`. `APP_DATA` is set before `localStorage` is touched: a page whose storage throws
 * still has its values.
 */
const scriptOf = ({token, user, themeName, top, tokenInfo}: Values) => `(function () {
  var user = ${literal(user)}
  var data = JSON.parse(${literal(JSON.stringify({token, isApp: true, themeName, tokenInfo}))})
  data.userInfo = JSON.parse(user)
  data.timestamp = Date.now()
  window.APP_DATA = data
  try {
    localStorage.setItem('access_token', JSON.stringify(data.token))
    localStorage.setItem('userInfos', user)
    localStorage.setItem('isApp', 'true')
    localStorage.setItem('themeName', JSON.stringify(data.themeName))
  } catch (error) {
    console.error('localStorage 写入失败', error)
  }
  if (document.documentElement) document.documentElement.style.setProperty('--safe-area-top', ${literal(`${top}px`)})
})();`

function serialised(user: object) {
  try {
    return JSON.stringify(user) ?? '{}'
  } catch (error) {
    console.error('localStorage 写入失败', error)
    // Reached when the record cannot be written, as with a cycle; the page's `JSON.parse` still
    // gets an object.
    return '{}'
  }
}

/** None until it is read; that of another sign-in is never given. */
function useTokenRecord() {
  const signIn = useSignInNumber()
  const [read, setRead] = useState<{signIn: number; record: TokenRecord}>()
  useEffect(() => {
    getToken().then(
      record => setRead({signIn, record}),
      error => console.warn('the token record was not read for the page', error),
    )
  }, [signIn])
  // The number is kept beside the record, so on a change from sign-in 1 to 2 the record of 1 stops
  // counting at once, before the new read ends.
  return read?.signIn === signIn ? read.record : undefined
}

/** The script that tells a page who is looking. */
export function useValuesScript() {
  const userInfos = authModel.use(state => state.userInfos)
  const tamoToken = authModel.use(state => state.authorization)
  const refreshToken = authModel.use(state => state.refreshToken)
  const record = useTokenRecord()
  const {themeName = 'default'} = use(TamoAppProvider)
  const insets = useSafeAreaInsets()
  const top = whichPhone() === 'ios' ? insets.top : 0
  const user = useMemo(() => serialised(userInfos), [userInfos])
  // A missing token becomes empty text, not 'undefined'.
  const token = String(userInfos.access_token ?? '')

  // Until the record is read `tokenInfo` is undefined, and `JSON.stringify` leaves the key out.
  return useMemo(
    () =>
      scriptOf({
        token,
        user,
        themeName,
        top,
        tokenInfo: record && {...record, currentToken: token, tamoToken, refreshToken},
      }),
    [token, user, themeName, top, record, tamoToken, refreshToken],
  )
}
