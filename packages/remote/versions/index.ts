export {firstDownload, NotInstalledError, underCheck} from './firstDownload'
export {getRemoteAppVersion, matchesGray} from './lookup'
export {clearVersionCache, getResource} from './storeFiles'
export {
  checkAllRemoteUpdate,
  downloaded,
  newcomers,
  type RemoteUpdateResult,
  updateAllRemoteApp,
  updateRemoteApp,
  upToDate,
} from './updates'
