import {authModel} from '@tamo/core/session'
import {flow, type Step} from './flow'
import {useLoginStore} from './useLoginStore'
import {verifyLoginInfo} from './verifyLoginInfo'

/** What the form has to do next: show why the password was refused, or have it changed. */
export type HotLoginResult = {msg?: string} | {tel: string; token: string; type?: 'idaas'}

/** A tab without a result: the agreement isn't accepted yet. */
export type Answer = (tab?: string | null, result?: HotLoginResult) => void

type Steps = (step: Step, answer: Answer) => Promise<unknown>

async function signInByAuthCode() {
  authModel.setLoginMethod('authorizationCode')
  await authModel.onLogin(useLoginStore.getState().params.authCode)
}

/** Sends the input of a tab once it is complete and the agreement accepted. */
export async function submit(tab: string, agreed: boolean, answer: Answer, byCode: Steps, byPassword: Steps) {
  const {params: typed, setParams} = useLoginStore.getState()
  // While pinyin is composed, an iPhone keeps narrow blanks between its syllables.
  if (tab === '2') setParams({account: typed.phonePwd.account.replaceAll('\u2006', '')}, '2')
  const {params, verifyStatus} = useLoginStore.getState()
  const tabs: Record<string, [number, unknown, Steps]> = {
    1: [1, params.code, byCode],
    2: [2, params.phonePwd, byPassword],
  }
  const [number, input, steps] = tabs[tab] ?? [3, params.authCode, signInByAuthCode]
  if (!verifyLoginInfo(number, input)) return
  if (!agreed) return answer(tab)
  await flow(step => steps(step, answer), {withHeldTokens: tab === '1' && verifyStatus === 'verify'})
}
