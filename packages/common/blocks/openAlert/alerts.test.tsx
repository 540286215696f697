/*
 * Checks the rules that the alert functions share: one dialog at a time, one answer for each, and
 * what the backdrop does when there are no buttons to cancel with. A host rendered before each
 * test draws the dialogs. The handlers write to a common list, so comparing it checks which of
 * them ran and in what order.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {FloatingHost} from '@tamo/theme/floating'
import {act, cleanup, fireEvent, render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {afterEach, beforeEach, expect, test} from 'vitest'
import {$alert} from '../../components/Alert'
import {$modalAlert} from '../../components/ModalAlert'
import {$modalAlert as $wideAlert} from '../../components/ModalAlertWide'
import {TamoAlert} from '../../components/TamoAlert'

let told: string[] = []
/**
 * Makes a handler that notes its name when called.
 */
const tell = (what: string) => () => void told.push(what)
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}))
const pressBackdrop = () => fireEvent.click(screen.getByTestId('backdrop'))
/**
 * Waits for the async `act`, so that the dialog is on the screen before the next line looks for
 * it.
 */
const open = (alert: () => void) => act(async () => alert())

beforeEach(() => {
  told = []
  render(<FloatingHost />)
})
afterEach(cleanup)

test('one alert at a time, whichever function opens it; an answer makes room for the next', async () => {
  await open(() =>
    $modalAlert('退出', '确定退出登录吗', () => {
      told.push('退出')
      $alert('版本', '版本过低', tell('版本'))
    }),
  )
  // Comes while the first is still open and is dropped, not queued: no dialog is left at the end,
  // and its handler hasn't run.
  await open(() => TamoAlert('提示', '第二个', tell('第二个')))
  expect(screen.queryByText('第二个')).toBeNull()

  // The first press answers "退出", whose handler opens "版本" at once; the second press answers that
  // one.
  press('确认')
  press('确定')
  expect(told).toEqual(['退出', '版本'])
  expect(screen.queryByRole('dialog')).toBeNull()
})

// Each case has the press that comes first and the answers expected. The backdrop counts as a
// cancel.
test.each([
  [() => press('确认'), ['确认', '下一个']],
  [() => press('取消'), ['取消', '下一个']],
  [pressBackdrop, ['取消', '下一个']],
])('the first of several presses that come at once answers, and not what it opens', async (first, answers) => {
  const next = (answer: string) => () => {
    told.push(answer)
    $modalAlert('第二个', '', tell('下一个'))
  }
  await open(() => $modalAlert('第一个', '', next('确认'), next('取消')))
  // Had a later press reached the second alert, it would be closed already, and the press after
  // this block would find no button.
  allAtOnce(() => {
    first()
    press('确认')
    press('取消')
  })
  press('确认')
  expect(told).toEqual(answers)
})

// The last argument, true, leaves out the cancel button. The host dialog then ignores the
// backdrop, so "cancelled" is missing from the list, while the business alert takes it as leaving.
test('without a cancel button the host dialog insists on its answer, the business alert does not', async () => {
  await open(() => $modalAlert('提示', '须知', tell('host'), tell('cancelled'), '取消', '知道了', true))
  pressBackdrop()
  press('知道了')
  await open(() => TamoAlert('提示', '说明', tell('business'), tell('left'), '', '确定', true))
  expect(screen.getAllByRole('button')).toHaveLength(1)
  pressBackdrop()
  expect(told).toEqual(['host', 'left'])
})

test('a body of its own can do without buttons; a text always has them', async () => {
  // The last argument, false, asks for no buttons, but a plain text gets them all the same.
  await open(() => $wideAlert('设备', '已达上限', undefined, tell('取消'), '取消', '确认', false))
  press('取消')
  await open(() => $wideAlert('设备', <Text>设备列表</Text>, undefined, tell('backdrop'), '取消', '确认', false))
  expect(screen.getByText('设备列表')).toBeTruthy()
  expect(screen.queryByRole('button')).toBeNull()
  // With no buttons the backdrop is the way out and runs the cancel handler.
  pressBackdrop()
  expect(told).toEqual(['取消', 'backdrop'])
})
