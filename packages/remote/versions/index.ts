export {getRemoteAppVersion, matchesGray} from './lookup'
export {clearVersionCache} from './storeFiles'
export {
  checkAllRemoteUpdate,
  downloaded,
  firstDownload,
  type RemoteUpdateResult,
  updateAllRemoteApp,
  updateRemoteApp,
  upToDate,
} from './updates'
