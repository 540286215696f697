/*
 * Holds the picture tables to their folder layout and to the files under `remote`.
 */
import {existsSync} from 'node:fs'
import {join} from 'node:path'
import {expect, test} from 'vitest'
import {icons, images} from './index'

const address = '/host-app-tamo/remote-assets/prod/assets/'

test('pictures lie under their folders and file names', () => {
  const {uri, ...size} = images.modalTip
  // The end alone is compared, which leaves the host open.
  expect(uri.endsWith(`${address}packages/common/src/assets/images/modal_tip.png`)).toBe(true)
  expect(size).toEqual({width: 241, height: 66, scale: 1})
  expect(images.smsTaskPending.uri).toContain('/images/sms/task_pending.png')
  expect(icons.smslogo.uri).toContain('/icons/task_pending.png')
  expect(images.approveManage).toEqual(icons.oalogo)
})

test('every address has its file', () => {
  // What follows the shared prefix is the path below `remote`.
  const missing = [...Object.values(images), ...Object.values(icons)]
    .map(({uri}) => uri.slice(uri.indexOf(address) + address.length))
    .filter(file => !existsSync(join(import.meta.dirname, 'remote', file)))
  // Compared as a list, so a failure names the missing files.
  expect(missing).toEqual([])
})
