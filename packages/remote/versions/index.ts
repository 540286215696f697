export {firstDownload, latestFirst, NotInstalledError, underCheck} from './firstDownload'
export {noteStart} from './lastStart'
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
