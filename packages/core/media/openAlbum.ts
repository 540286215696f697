import {pickers} from '@tamo/phone/pickers'
import {showToast} from '@tamo/theme/floating'

/** Picks from the phone's album. Whoever has refused it is told where to allow it. */
export const openAlbum: typeof pickers.openPicker = options =>
  pickers.openPicker(options).catch(failure => {
    if (failure?.code === 'E_NO_LIBRARY_PERMISSION') showToast('未获得相册权限，请在系统设置中允许')
    throw failure
  })
