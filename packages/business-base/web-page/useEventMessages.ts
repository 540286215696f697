/*
 * Forwards phone events and native messages to a page through `send` while the component that
 * calls it is mounted.
 */
import {on} from '@tamo/phone/events'
import {onNativeMessage} from '@tamo/phone/native-messages'
import {useEffect} from 'react'
import type {SendMessageToH5} from './types'

/** What a page hears without having asked. */
export function useEventMessages(send: SendMessageToH5) {
  useEffect(() => {
    const stops = [
      on('onEvent', event => event?.code && send('pdaScanCode', {code: event.code})),
      onNativeMessage(fields => send('NativeToH5Message', {...fields})),
      on('SHOP_UPLOAD_IMAGE', photo => send('uploadResult', photo)),
    ]
    // A new `send` subscribes afresh, so without this the old listeners would keep forwarding too.
    return () => {
      for (const stop of stops) stop()
    }
  }, [send])
}
