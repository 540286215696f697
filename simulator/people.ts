import {app, notRunning, phone, restart} from './app'
import {button, element, keepShowing} from './elements'

type Account = {role: string; company: string; account: string; password: string; tel: string}

declare const __SIMULATOR__: {accounts: Account[]}

/** The first ones stand for the app's users, the others for what may happen at a sign-in. */
const USERS = 6
const PATIENCE = 15_000

/** Signs somebody in on the app's own login page, which shows whatever stands in their way. */
async function signIn({company, account, password}: Account) {
  // In a narrow window the phone lies above the accounts.
  document.getElementById('phone')?.scrollIntoView({block: 'nearest', behavior: 'smooth'})
  if (notRunning()) restart()
  for (const end = Date.now() + PATIENCE; notRunning() || !phone().signIn || app().authModel?.isLoggedIn; ) {
    if (app().authModel?.isLoggedIn) app().authModel?.logout()
    if (Date.now() > end) throw new Error('登录页没有打开，请重启应用')
    await new Promise(resolve => setTimeout(resolve, 50))
  }
  // The carrier's page would lie over the form.
  if (phone().oneTapPage().open) phone().answerOneTap(700000)
  phone().signIn?.(company, account, password)
}

function card(person: Account) {
  const {role, company, account, password, tel} = person
  const knob = button('', () => signIn(person))
  const lines = [role.replace(/ \(.*/, ''), tel, [company, account, password].join(' · ')]
  knob.append(...lines.map(textContent => element('span', {textContent})))
  keepShowing(() => {
    const {isLoggedIn, state} = app().authModel ?? {}
    const {userInfos} = state ?? {}
    const isHere = Boolean(isLoggedIn) && userInfos?.account === account && String(userInfos.company_id) === company
    if (String(isHere) !== knob.ariaPressed) knob.ariaPressed = String(isHere)
  })
  return knob
}

export function people() {
  const cards = __SIMULATOR__.accounts.map(card)
  return element(
    'section',
    {id: 'people'},
    element('h2', {}, '演示账号', element('small', {textContent: '手动登录时，短信验证码是手机号的后六位。'})),
    element('div', {className: 'row'}, ...cards.slice(0, USERS)),
    element(
      'details',
      {},
      element('summary', {textContent: `更多账号：改密码、绑定手机、签合同等情形 (${cards.length - USERS})`}),
      element('div', {className: 'row'}, ...cards.slice(USERS)),
    ),
  )
}
