/*
 * Notes the call in a browser, where no chat can open.
 */
import {noteNativeCall} from '../simulator/nativeCall.web'
import type {OpenWechatModule} from './types'

export const OpenWechat: OpenWechatModule | undefined = {
  openCustomerService: chat => noteNativeCall('OpenWechat.openCustomerService', chat),
}
