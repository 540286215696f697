import {EnvironmentConfig} from '@tamo/core/settings'
import {create} from 'zustand'

type UpdateState = {
  isShow: boolean
  status: 'ApkDownload' | 'ApkInstall' | 'BundleRestart'
  buildVersion: string
  /** False for a forced update. */
  isShowCancel: boolean
  publish: 'normal' | 'silent'
  /** 0 to 100. */
  downloadProgress: number
  totalSize: string
  isDownloadComplete: boolean
  /** The download broke off or has been silent for long. */
  isDownloadStuck: boolean
}

export const useUpdateStore = create<UpdateState>(() => ({
  isShow: false,
  status: 'ApkDownload',
  buildVersion: EnvironmentConfig.appVersion,
  isShowCancel: true,
  publish: 'normal',
  downloadProgress: 0,
  totalSize: '0 MB',
  isDownloadComplete: false,
  isDownloadStuck: false,
}))

export const hide = () => useUpdateStore.setState({isShow: false})

/** The offer to restart can be dismissed, so it never takes the place of a forced update. */
export function offerRestart() {
  const {isShow, isShowCancel, status} = useUpdateStore.getState()
  if (isShow && !isShowCancel && status !== 'BundleRestart') return
  useUpdateStore.setState({isShow: true, status: 'BundleRestart'})
}
