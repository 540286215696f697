import {LoginApi} from '@tamo/core/requests/endpoints'
import {chooseAccount} from './chooseAccount'
import {flow} from './flow'
import {useLoginStore} from './useLoginStore'

export const socialType = {WECHAT: 'WECHAT', FEISHU: 'LARK_PUBLIC'} as const

/** Signs in whom WeChat or Feishu vouches for; the first time, they have a phone to bind. */
export const socialLogin = ({code, type}: {code: string; type: string}) =>
  flow(async step => {
    const reply = await step(LoginApi.socialLogin({code, type}))
    if (reply.code === 0 && reply.data) await chooseAccount(step, reply.data, 'idaas_onePass')
    if (reply.code === 2003) {
      const socialParams = {type, union_id: reply.msg ?? ''}
      useLoginStore.setState({curTab: '1', verifyStatus: 'bound', socialParams})
    }
  })
