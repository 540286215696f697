import {permissions} from '@tamo/phone/permissions'
import {isCancelled} from '@tamo/phone/pickers'
import {showToast} from '@tamo/theme/floating'
import {confirm} from '../confirm'

async function offerSettings() {
  const agreed = await confirm({
    title: '需要相机权限',
    text: '应用需要相机权限才能拍照，请在设置中开启相机权限',
  })
  if (agreed) permissions.openSettings().catch(error => console.warn('the settings did not open', error))
  else if (agreed === false) showToast('未获得相机权限，无法拍照')
}

/** Every failure of the camera but the person's own cancel is taken for a missing permission. */
export function handleOpenCameraError(failure: unknown) {
  if (isCancelled(failure)) return
  console.log('the camera did not open', failure)
  // The owner hears of the failure meanwhile.
  void offerSettings()
}
