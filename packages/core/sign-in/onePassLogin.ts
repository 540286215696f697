import {LoginApi} from '@tamo/core/requests/endpoints'
import {chooseAccount} from './chooseAccount'
import {flow, payloadIn} from './flow'

/** Signs in with the carrier's word for the phone's own number. However that ends, `done` is called once. */
export async function onePassLogin(token: string, done: () => void) {
  let isCovered = true
  const uncover = () => {
    if (isCovered) done()
    isCovered = false
  }
  await flow(async step => {
    // The carrier's page would hide what the person is asked next.
    const reply = await step(LoginApi.onePassLogin({type: 'ALIYUN', code: token})).finally(uncover)
    await chooseAccount(step, payloadIn(reply), 'idaas_onePass')
  })
  uncover()
}
