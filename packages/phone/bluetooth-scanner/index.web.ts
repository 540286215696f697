import {bluetoothOn} from '../bluetooth/around.web'
import {keptLink} from '../bluetooth/link.web'
import {whichPhone} from '../device'
import {emit} from '../events'
import {permissions} from '../permissions'
import {Alert} from '../react-native/Alert.web'
import {offerKnob} from '../simulator/index.web'
import {showSystemToast} from '../system-toast'
import type {BluetoothScannerModule} from './types'

// The module gives the app no answer: it tells the person itself.
const link = keptLink('scanner', connected => {
  const text = connected ? '扫描设备已连接' : '扫描设备未连接，请检查设备'
  if (whichPhone() === 'android') showSystemToast(text)
  else if (!connected) Alert.alert('提示', text)
})

/** Without a code it only tells whether a scanner is connected. */
offerKnob('scanByBluetooth', (code: string) => {
  if (code && link.isConnected()) emit('onEvent', {code})
  return link.isConnected()
})

export const ScanFeasyBlue: BluetoothScannerModule | undefined = {
  async checkPermissions(onMessage, onRequest) {
    if ((await permissions.check('ios.permission.BLUETOOTH')) !== 'granted') onRequest()
    else if (!bluetoothOn.get()) onMessage('请在系统设置中打开蓝牙')
  },
  connectPage: link.connect,
  closeConnect: link.close,
}
