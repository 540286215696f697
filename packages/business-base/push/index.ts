import {useEffect} from 'react'
import {initPush} from './initPush'
import {acceptNotice, emitNoticeAction} from './openedNotices'

export {useCloudPushHandler} from './handleNotification'
export {NOTICE_MODULE, type PushPayload} from './payload'

/** The push service for a screen. On iOS the screen's first showing routes the notification that opened the app. */
export function useAliCloudPush() {
  useEffect(emitNoticeAction, [])
  return {acceptNotice, initPush}
}
