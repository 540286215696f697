/*
 * Fetches two lists from the policy address, keeps them on the phone, and answers from the kept
 * copies whether the present user may take screenshots and whether a page forbids them. Fetching
 * and asking are separate: the checks read storage alone, so they reflect the last lists that
 * arrived and don't wait for the network.
 */
import {http} from '@tamo/core/requests/http'
import {authModel, signInNumber} from '@tamo/core/session'
import {settings} from '@tamo/core/settings'
import {type Json, jsonStorage} from '@tamo/core/storage'
import {recordsIn, textIn} from '@tamo/core/utilities/fromOutside'
import {screenshotSwitch} from '@tamo/phone/screenshot'
import {useEffect} from 'react'

const policyFile = (name: string) => async () =>
  (await http<Json>({url: `${settings.screenshotPolicyUrl}/api/${name}`})).data

/** Exported only for remote applications. */
export const ScreenShotCtrAPI = {
  getScreenShotEnableUserWhiteList: policyFile('userWhiteList.json'),
  getScreenShotDisablePageBlackList: policyFile('pageBlackList.json'),
}

const pages = {load: ScreenShotCtrAPI.getScreenShotDisablePageBlackList, key: 'ScreenShotDisablePageKey', field: 'path'}
const users = {
  load: ScreenShotCtrAPI.getScreenShotEnableUserWhiteList,
  key: 'ScreenShotEnableUserWhiteKey',
  field: 'id',
}

type List = typeof pages

async function fetchList({load, key}: List) {
  // Taken before the request, so that an answer which comes after a sign-in has begun or ended is
  // dropped instead of being stored for the next person.
  const signIn = signInNumber()
  const data = await load()
  // A cut file, or a hotspot's page, comes as a text.
  if (data && typeof data === 'object' && signIn === signInNumber()) await jsonStorage.setItem(key, data)
}

async function holds({key, field}: List, value: unknown) {
  const wanted = textIn(value)
  if (!wanted) return false
  const entries = await jsonStorage.getItem<Record<string, Json>[]>(key).catch(error => void console.warn(key, error))
  // Both sides are compared as text: the id 105 matches a listed '105'.
  return recordsIn(entries).some(entry => textIn(entry[field]) === wanted)
}

function getScreenShotInfo() {
  for (const list of [pages, users]) fetchList(list).catch(error => console.warn(`${list.key} did not come`, error))
}

/** Who may take screenshots, and where. The web pages ask, and set the switch themselves. */
export const ScreenShotCtr = {
  getScreenShotInfo,
  useScreenShotCtrServer: () => useEffect(getScreenShotInfo, []),
  checkUseScreenShotEnable: () => holds(users, authModel.state.userInfos.id),
  // Negated because this list forbids while the users' list permits: with neither list stored, the
  // page is allowed but the user is not.
  checkPageScreenShotEnable: async (path: unknown) => !(await holds(pages, path)),
  setScreenShotShouldEnable: screenshotSwitch.setScreenShotShouldEnable,
}
