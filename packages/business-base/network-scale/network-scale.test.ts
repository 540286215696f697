/*
 * Checks the scale hook by sending it device events and by making calls on `scale` fail. The first
 * test runs from scan reports through a failed scan to a failed status query, and its later
 * expectations rest on the state that the earlier steps left. The second mounts the hook twice in
 * a row, to show that a connection isn't tied to one mount.
 */
import {scale} from '@tamo/phone/network-scale/scale.web'
import {act, renderHook} from '@testing-library/react'
import {DeviceEventEmitter} from 'react-native'
import {afterEach, expect, test, vi} from 'vitest'
import '.'

afterEach(() => vi.restoreAllMocks())

const mount = () => renderHook(() => useMtArivaScale({autoInitialize: false}))
const report = (event: string, payload?: object) => act(() => DeviceEventEmitter.emit(event, payload))

test('a scan keeps one entry for an address, drops incomplete devices, and begins anew even when it fails', async () => {
  const {result} = mount()
  // 'a' comes twice; 'c' lacks a name and '丁' an address, so neither of them becomes a device.
  for (const payload of [
    {type: 'device', ipAddress: 'a', deviceName: '旧'},
    {type: 'device', ipAddress: 'b', deviceName: '乙', rawData: 'raw'},
    {type: 'device', ipAddress: 'a', deviceName: '新'},
    {type: 'device', ipAddress: 'c'},
    {type: 'device', deviceName: '丁'},
    {type: 'discovery'},
    {type: 'odd', rawData: '??'},
    undefined,
  ])
    report('onScaleScanResult', payload)
  // 'a' stays first although its newer name came after 'b'.
  expect(result.current.devices).toMatchObject([
    {deviceName: '新', rawData: ''},
    {deviceName: '乙', rawData: 'raw'},
  ])
  expect(result.current.scanMessages.map(({type, message}) => `${type}: ${message}`)).toEqual([
    'discovery: Discovery message',
    'unknown: ??',
    'unknown: Unknown scan result',
  ])

  // A rejection with undefined carries no message, so the text has to come from the step name
  // 'scan'.
  vi.spyOn(scale, 'startScan').mockRejectedValue(undefined)
  expect(await act(() => result.current.startScan())).toEqual({success: false, error: 'Unknown scan error'})
  expect(result.current).toMatchObject({devices: [], scanMessages: [], scanStatus: 'error'})

  vi.spyOn(scale, 'getScanStatus').mockRejectedValue(new Error('busy'))
  expect(await act(() => result.current.getScanStatus())).toEqual({success: false, error: 'busy'})
  // The failed query answers 'busy' to its caller alone; the state still tells of the failed scan.
  expect(result.current).toMatchObject({error: 'Unknown scan error', lastOperation: 'startScan'})
})

test('only the event connects, and the connection outlives the user of the hook', async () => {
  const first = mount()
  await act(() => first.result.current.connect('192.168.1.61'))
  // A successful call leaves the status at 'connecting', so the test has to wait for the event.
  expect(first.result.current).toMatchObject({connectionStatus: 'connecting', isConnected: false})
  await vi.waitFor(() => expect(first.result.current.isConnected).toBe(true), 5000)
  first.unmount()
  expect(DeviceEventEmitter.listenerCount('ERRORLOG')).toBe(0)

  // This mount becomes ready without a `connect` of its own.
  const {result} = renderHook(() => useMtArivaScale())
  await vi.waitFor(() => expect(result.current.isReady).toBe(true))
  await act(() => result.current.setTare(0.25))
  expect((await act(() => result.current.getWeightInfo())).data?.weight).toBe(1)
  report('onScaleConnectionChanged', {status: 2})
  expect(result.current).toMatchObject({connectionStatus: 'disconnected', isReady: false})
})
