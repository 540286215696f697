export {getRemoteAppVersion, matchesGray} from './lookup'
export {clearVersionCache, getResource} from './storeFiles'
export {
  checkAllRemoteUpdate,
  downloaded,
  firstDownload,
  type RemoteUpdateResult,
  underCheck,
  updateAllRemoteApp,
  updateRemoteApp,
  upToDate,
} from './updates'
