/*
 * Asks once after the first draw and redraws with the answer.
 */
import {isPDADevice} from '@tamo/core/utilities'
import {useEffect, useState} from 'react'

type DeviceInfo = {isPDA: boolean | null; loading: boolean}

/** Whether the app runs on a handheld scanner. */
export function useDeviceInfo() {
  const [info, setInfo] = useState<DeviceInfo>({isPDA: null, loading: true})
  useEffect(() => {
    // The `catch` comes before the `then`, so a failed check also ends the loading, with false.
    isPDADevice()
      .catch(error => {
        console.log('检测设备类型失败:', error)
        return false
      })
      .then(isPDA => setInfo({isPDA, loading: false}))
  }, [])
  return info
}
