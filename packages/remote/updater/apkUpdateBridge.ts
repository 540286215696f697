import {EnvironmentConfig} from '@tamo/core/settings'
import {whichPhone} from '@tamo/phone/device'
import {emit} from '@tamo/phone/events'
import {UpdateModule} from '@tamo/phone/updater'
import {compareVersion} from '../update-api/reading'

export {UpdateModule}

/** The phone's updater of the native package; only Android has one. */
const apkUpdateBridge = {
  setDownloadApkUrl: async (address: string) => UpdateModule.setDownloadApkUrl(address),
  downloadApk: async () => UpdateModule.downloadApk(),
  getDownloadStatus: async () => UpdateModule.getDownloadStatus(),
  checkLocalApk: async () => UpdateModule.checkLocalApk(),
  installApk: async () => UpdateModule.installApk(),
  getLocalApkSizeInMB: async () => UpdateModule.getLocalApkSizeInMB(),
  async clearApk() {
    emit('appDownload', true)
    return UpdateModule.clearApk()
  },
  /** Removes a package that has been installed already, so that nobody is asked to install the running version. */
  async cleanInstalledApkIfNeeded(version: string) {
    if (whichPhone() === 'ios') return false
    try {
      const isInstalled = compareVersion(EnvironmentConfig.appVersion, version) === 0
      if (!isInstalled || !(await UpdateModule.checkLocalApk())) return false
      console.log('cleanInstalledApkIfNeeded: 清理已安装版本的 APK')
      await UpdateModule.clearApk()
      return true
    } catch (error) {
      console.error('cleanInstalledApkIfNeeded error:', error)
      return false
    }
  },
}

export default apkUpdateBridge
