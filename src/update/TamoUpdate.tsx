import {later} from '@tamo/core/navigation'
import {whichPhone} from '@tamo/phone/device'
import {offerKnob} from '@tamo/phone/simulator'
import {updates} from '@tamo/remote/updates'
import {underCheck} from '@tamo/remote/versions'
import {floating, showToast} from '@tamo/theme/floating'
import {useEffect} from 'react'
import {checkUpdate, foreseeApkUpdate, isUpdatePending, packageConfig} from './checks'
import {setHotUpdateListener} from './packageDownload'
import {uploadAppVersion, uploadLog} from './reports'
import {offerRestart, useUpdateStore} from './store'

const UpdateCards = later(() => import('./UpdateCards').then(module => module.UpdateCards))

/** Checks do nothing before the app has shown its root. */
let mounted = false

function UpdateDialog() {
  const isShow = useUpdateStore(state => state.isShow)

  useEffect(() => {
    mounted = true
    if (whichPhone() === 'ios') return
    try {
      return setHotUpdateListener()
    } catch (error) {
      console.error('检查更新失败：', error)
      showToast('检查更新失败')
    }
  }, [])

  useEffect(() => {
    if (!isShow) return
    // The id keeps it at one dialog, however often this is mounted.
    floating.show(<UpdateCards />, {id: 'update', layer: 'dialog'})
    return () => floating.close('update')
  }, [isShow])

  return null
}

const no = {needUpdate: false, isForceUpdate: false}

/** The dialog, and the operations that can be called from anywhere. */
export const TamoUpdate = Object.assign(UpdateDialog, {
  /** "dialog" is for a check that a person starts, "noDialog" for one at the start of the app. */
  async triggerCheckUpdate(first = true, second = false, mode = 'dialog') {
    return mounted ? underCheck(checkUpdate(first, second, mode)) : false
  },

  /** Whether the native package has to change; shows nothing. */
  async checkApkUpdateOnly() {
    if (!mounted) return no
    try {
      const {config} = await packageConfig()
      return foreseeApkUpdate(config)
    } catch (error) {
      console.error('checkApkUpdateOnly error:', error)
      return no
    }
  },

  async checkUpdateForRedDot() {
    if (!mounted) return false
    try {
      return await isUpdatePending()
    } catch (error) {
      console.error('checkUpdateForRedDot error:', error)
      return false
    }
  },

  triggerReStart() {
    if (mounted) offerRestart()
  },
  uploadAppVersion,
  uploadLog,
})

updates.checkUpdateForRedDot = TamoUpdate.checkUpdateForRedDot
updates.triggerCheckUpdate = () => TamoUpdate.triggerCheckUpdate()
offerKnob('checkForUpdates', () => TamoUpdate.triggerCheckUpdate())
