import {type ApiEnvelope, tellOnce} from '@tamo/core/requests'
import {authModel, endUnfinishedSignIn, signInNumber, whileLocked} from '@tamo/core/session'
import {refusal} from './refusal'

/** Waits for a step of a flow, and ends the flow there when somebody has signed in or out, or begun to, meanwhile. */
export type Step = <Result>(running: Promise<Result>) => Promise<Result>

/** A refusal or a request without a reply ends the flow; the person is told, also where the request was quiet. */
export async function flow(steps: (step: Step) => Promise<unknown>, {withHeldTokens = false} = {}) {
  // Feishu or the carrier may answer when somebody has come in another way.
  if (authModel.isLoggedIn) return
  if (!withHeldTokens) endUnfinishedSignIn()
  const signIn = signInNumber()
  try {
    await whileLocked(() =>
      steps(running =>
        running.finally(() => {
          if (signIn !== signInNumber()) throw new Error('overtaken')
        }),
      ),
    )
  } catch (error) {
    console.warn('sign-in flow:', (error as Error).message)
    if (signIn === signInNumber()) tellOnce(error)
  }
}

export function payloadIn<Data>(reply: ApiEnvelope<Data | null>) {
  if (reply.code !== 0 || !reply.data) throw refusal(reply)
  return reply.data
}
