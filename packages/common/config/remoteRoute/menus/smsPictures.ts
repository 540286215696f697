/*
 * Describes the SMS pictures as remote files with a fixed size. They are objects, not keys of
 * images, so the catalogue takes them over unchanged.
 */
import type {PictureReference} from '@tamo/common/assets'
import {settings} from '@tamo/core/settings'

const folder = `${settings.remoteAssetsUrl}/host-app-tamo/remote-assets/prod/assets/packages/common/src/config/remoteRoute/smsRoute/images`

/**
 * The default size is 96 by 96, and files of another size must state it: sms_dashboard becomes a
 * reference to sms_dashboard.png in the folder, 96 wide and 97 high, at scale 1.
 */
const picture = (file: string, width = 96, height = 96): PictureReference => ({
  uri: `${folder}/${file}.png`,
  width,
  height,
  scale: 1,
})

export const smsPictures = {
  task_pending: picture('task_pending'),
  store_report: picture('store_report'),
  task_order_manage: picture('task_order_manage'),
  sms_store_assistant: picture('sms_store_assistant'),
  summary_report: picture('summary_report'),
  sms_dashboard: picture('sms_dashboard', 96, 97),
  patrol_list: picture('patrol_list'),
  patrol_onsite: picture('patrol_onsite', 100, 100),
  remote_patrol: picture('remote_patrol', 100, 100),
}
