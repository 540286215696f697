import {type HostRoutes, navigationRef} from '@tamo/core/navigation'
import {useLoginStore} from '@tamo/core/sign-in'

export type AgreementType = NonNullable<HostRoutes['Agreement']>['type']

/** Opens the agreement modal. Agreeing goes on with `then`, never with what an earlier press had left waiting. */
export const askAgreement = (then?: 'code' | 'wechat' | 'feishu') =>
  useLoginStore.setState({
    agreementModel: true,
    isNeedSend: then === 'code',
    pendingLoginType: then === 'code' ? null : (then ?? null),
  })

export function readAgreement(type: AgreementType) {
  useLoginStore.getState().setAgreementModel(false)
  navigationRef.current?.navigate('Agreement', {type})
}
