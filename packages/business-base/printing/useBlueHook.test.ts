import {jsonStorage} from '@tamo/core/storage'
import {awayDevices, bluetoothOn, nearDevices} from '@tamo/phone/bluetooth/around.web'
import * as device from '@tamo/phone/device'
import {setPermission} from '@tamo/phone/permissions/states.web'
import {printers} from '@tamo/phone/printer'
import {type PrinterState, printedLabels, printerState} from '@tamo/phone/printer/records.web'
import {showToast} from '@tamo/theme/floating'
import {act, renderHook, screen} from '@testing-library/react'
import {afterEach, beforeEach, expect, test, vi} from 'vitest'
import {blueSetting, useBlueHook} from '.'
import {foodLabel} from './foodLabel'

vi.mock('@tamo/theme/floating', async original => ({...(await original<object>()), showToast: vi.fn()}))

const modules = {...printers}

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  localStorage.clear()
  Object.assign(printers, modules)
  for (const module of Object.values(printers)) module.closePrint()
  blueSetting.setState(blueSetting.getInitialState())
  vi.useRealTimers()
  vi.restoreAllMocks()
  toasts()
})

const pass = (time = 500) => act(() => vi.advanceTimersByTimeAsync(time))
const toasts = () => vi.mocked(showToast).mock.calls.splice(0).flat()
const printed = () => printedLabels.get().map(({steps}) => steps.map(({value}) => value).join())

function printerOf(family: number) {
  const {id = '', name} = nearDevices.find(near => near.family === family) ?? {}
  return {id, name: name ?? ''}
}

async function answer(text: string) {
  act(() => screen.getByText(text).click())
  await pass()
}

async function setUp(printType: number) {
  blueSetting.setState({printType, isPrint: true})
  const {result} = renderHook(useBlueHook)
  result.current.connectPrint(printerOf(printType))
  await pass()
  expect(toasts()).toEqual(['连接成功'])
  const heard = vi.fn()
  async function print(...names: string[]) {
    const records = names.map(name => ({name}))
    await result.current.printItem(records, '', foodLabel, undefined, heard)
    await pass(5000)
  }
  return {hook: result.current, heard, print}
}

test.each<[number, PrinterState, number, string[]]>([
  [0, 'ready', 2, []],
  [0, 'lowBattery', 2, Array(2).fill('打印机电量不足，请及时充电')],
  [0, 'noPaper', 0, ['请检查打印机是否缺纸']],
  [0, 'coverOpen', 0, ['请检查打印机是否开盖']],
  [1, 'ready', 2, []],
  [1, 'noPaper', 0, []],
  [2, 'ready', 2, []],
  [2, 'noPaper', 0, Array(2).fill('请检查打印机是否缺纸')],
  [2, 'coverOpen', 0, Array(2).fill('未知错误，请联系开发处理')],
  [3, 'ready', 2, []],
  [3, 'coverOpen', 0, Array(2).fill('打印机上盖抬起')],
  [3, 'noRibbon', 0, Array(2).fill('打印机碳带用尽')],
])('family %i, %s: %i of two labels are printed and reported', async (family, state, count, told) => {
  const {heard, print} = await setUp(family)
  printerState.set(state)
  await print('蛋\n糕', '面包')
  expect([printed().length, heard.mock.calls.length, toasts()]).toEqual([count, count, told])
  expect(printed().join()).not.toContain('\n')
})

test.each([
  [0, 1],
  [2, 2],
  [3, 2],
])('family %i out of reach: %i questions, and each label is printed once', async (family, questions) => {
  const {heard, print} = await setUp(family)
  awayDevices.set([printerOf(family).id])
  await print('蛋糕', '面包')
  expect(heard).not.toHaveBeenCalled()
  awayDevices.set([])
  for (let asked = 0; asked < questions; asked++) await answer('开机状态')
  expect([printed().length, heard.mock.calls.length, screen.queryByText('开机状态')]).toEqual([2, 2, null])
})

test.each([
  ['granted', ['开启蓝牙']],
  ['denied', ['连接附近的设备', '开启蓝牙']],
] as const)('Bluetooth is asked for before the printer is, its permission being %s', async (permission, questions) => {
  const {heard, print} = await setUp(2)
  setPermission('bluetooth', permission)
  bluetoothOn.set(false)
  await print('蛋糕')
  expect(screen.queryByText('开机状态')).toBeNull()
  for (const question of questions) {
    screen.getByText(question, {exact: false})
    await answer('允许')
  }
  await answer('开机状态')
  expect(heard).toHaveBeenCalledOnce()
})

test("a record for a module's own layout has no line break at any depth", async () => {
  const {hook} = await setUp(1)
  const printPage = vi.spyOn(
    modules.GPrintFunction as {printPage(record: object, onFail: () => void): void},
    'printPage',
  )
  hook.printItem({name: '蛋\n糕', creator: ['李\r\nPRINT'], quantity: 2})
  expect(printPage.mock.calls[0][0]).toEqual({name: '蛋 糕', creator: ['李  PRINT'], quantity: 2})
})

test('family 1 reconnects by itself, and its label counts after three silent seconds', async () => {
  const {hook, heard, print} = await setUp(1)
  awayDevices.set([printerOf(1).id])
  await print('蛋糕')
  expect(toasts()).toEqual(['蓝牙重新连接失败'])
  awayDevices.set([])
  hook.printItem({item_name: '牛奶', storage_name: '常温仓'}, 'inStore', true, undefined, heard)
  await pass(3200)
  expect([printed(), heard.mock.calls.length]).toEqual([[expect.stringContaining('入库仓库：常温仓')], 0])
  await pass()
  expect(heard).toHaveBeenCalledOnce()
})

test('without a function family 2 prints the goods label; an empty list prints nothing', async () => {
  const {hook} = await setUp(2)
  hook.printItem({item_name: '牛奶'})
  hook.printItem({item_name: '面包'}, '', () => [])
  await pass()
  expect(printed()).toEqual([expect.stringContaining('4,28,5,0,牛奶')])
})

test("a connect fails with another brand's printer or without the module, and counts for nothing after closing", async () => {
  const {result} = renderHook(useBlueHook)
  result.current.connectPrint(printerOf(3))
  await pass()
  result.current.connectPrint(printerOf(0))
  await act(result.current.closePrint)
  await pass()
  printers.PrintFunction = undefined
  act(() => result.current.setLoading(true))
  result.current.connectPrint(printerOf(0))
  await pass()
  expect([toasts(), result.current.loading]).toEqual([['连接失败', '连接失败'], false])
  expect([blueSetting.getState().connectItem, await jsonStorage.getItem('blueConnect')]).toEqual([{}, undefined])
})

test('a remembered printer of family 0 is asked about, until the person says that it is off', async () => {
  const {hook} = await setUp(0)
  for (const [choice, connectItem] of [
    ['开机状态', printerOf(0)],
    ['关机状态', {}],
  ] as const) {
    blueSetting.setState({connectItem: {}})
    hook.getConnectItem()
    await pass()
    await answer(choice)
    expect(blueSetting.getState().connectItem).toEqual(connectItem)
  }
  await hook.getConnectItem()
  expect(screen.queryByText('打印机重连提示')).toBeNull()
})

test('an iPhone without a stored family reconnects its own, and prints nothing', async () => {
  vi.spyOn(device, 'whichPhone').mockReturnValue('ios')
  const {hook, heard, print} = await setUp(1)
  blueSetting.setState({connectItem: {}})
  await hook.getConnectItem()
  await pass()
  await print('蛋糕')
  expect([toasts(), printed(), heard.mock.calls]).toEqual([['连接成功', 'ios暂不支持蓝牙打印'], [], []])
})
