import {useSend} from '@tamo/core/requests'
import {jsonStorage} from '@tamo/core/storage'
import {onScaleEvent} from '@tamo/phone/network-scale'
import {useEffect, useState} from 'react'
import {createStore, useStore} from 'zustand'
import type {ScaleDevice, useMtArivaScale} from '../../../network-scale'
import {BLUETOOTH_SCALE_KEY, NETWORK_SCALE_KEY} from '../scaleKeys'
import {tell} from '../tell'

const deviceKey = 'arivalSaid'

type Connection = {isOn: boolean; address?: string; pending?: ScaleDevice}

const none = {address: undefined, pending: undefined}

const log = (error: unknown) => console.warn('network scale, stored settings:', error)

/** The page's switch, and which scale is connected or about to be. */
export function useConnection(scale: ReturnType<typeof useMtArivaScale>) {
  // Events and second taps come before the page is drawn again.
  const [store] = useState(() => createStore<Connection>(() => ({isOn: false})))
  const {getState, setState} = store

  function fail() {
    setState(none)
    tell('Arivas 电子秤连接失败，请重试!')
  }

  async function showConnected() {
    const {data} = await scale.getConnectionStatus()
    if (data?.isConnected && !getState().pending) setState({address: data.ipAddress})
  }

  useEffect(() => {
    jsonStorage.getItem(NETWORK_SCALE_KEY).then(isOn => setState({isOn: Boolean(isOn)}), log)
    // The stored scale may be long gone.
    showConnected()
    const end = onScaleEvent('onScaleConnectionChanged', event => {
      const {address, pending} = getState()
      if (event?.status !== 1) return (address || pending) && fail()
      // Begun elsewhere, or before the page was opened.
      if (!pending) return showConnected()
      setState({address: pending.ipAddress, pending: undefined})
      jsonStorage.setItem(deviceKey, JSON.stringify(pending)).catch(log)
    })
    return () => {
      end()
      setState(none)
    }
  }, [])

  async function connect(device: ScaleDevice) {
    const {isOn, address, pending} = getState()
    if (!isOn) return tell('请先打开电子秤连接')
    // The event doesn't say which scale it is about.
    if (pending) return
    if (device.ipAddress === address) return tell('Arivas 电子秤已连接，无需重复连接!')
    setState({pending: device})
    const {success} = await scale.connect(device.ipAddress)
    if (!success && getState().pending === device) fail()
  }

  const {send: toggle} = useSend(async (isOn: boolean) => {
    if (isOn && (await jsonStorage.getItem(BLUETOOTH_SCALE_KEY)) === '1') {
      return tell('蓝牙秤与Ariva-S电子秤不能同时打开，请先关闭蓝牙秤')
    }
    await jsonStorage.setItem(NETWORK_SCALE_KEY, isOn)
    if (isOn) return setState({isOn})
    // Before the scale reports the end, which then concerns nobody.
    setState({isOn, ...none})
    scale.disconnect()
    await jsonStorage.setItem(deviceKey, '')
  })

  return {...useStore(store), connect, toggle}
}
