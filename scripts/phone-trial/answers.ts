/*
 * Emits login answers before a request, after one, after an answer and after a refusal, and
 * compares the codes heard with those that were due.
 */
import assert from 'node:assert/strict'
import type * as Feishu from '../../packages/phone/feishu'
import type * as WeChat from '../../packages/phone/wechat'
import type {RoomOf} from './rooms'

/** Anybody's link can bring an answer of another app: one counts only after a request, once, for all who listen. */
export async function tryAnswers(roomOf: RoomOf, emit: (event: string, answer: object) => void) {
  const {feishuLogin} = await roomOf<typeof Feishu>('@tamo/phone/feishu')
  const {weChatLogin} = await roomOf<typeof WeChat>('@tamo/phone/wechat')
  const heard: unknown[] = []
  const onSuccess = ({code}: {code?: string}) => heard.push(code)
  // The same callback listens twice, so one accepted Feishu answer is heard twice.
  for (const _ of [1, 2]) feishuLogin.listen('onFeishuLoginSuccess', onSuccess)
  weChatLogin.addListeners({onSuccess, onError() {}, onCancel() {}})

  for (const [app, ask] of [
    ['Feishu', feishuLogin.startFeishuLogin],
    ['WeChat', weChatLogin.sendAuthRequest],
  ] as const) {
    const answer = async (outcome: string, code: string) => {
      emit(`on${app}Login${outcome}`, {code})
      // Lets promise callbacks that are already queued run before the next step.
      await null
    }
    await answer('Success', 'nobody has asked')
    await ask()
    await answer('Success', app)
    await answer('Success', 'answered already')
    await ask()
    await answer('Cancel', '')
    await answer('Success', 'refused already')
  }
  // Of the four successes emitted for each app only the second counts: two Feishu listeners and
  // one for WeChat make three entries.
  assert.deepEqual(heard, ['Feishu', 'Feishu', 'WeChat'])
}
