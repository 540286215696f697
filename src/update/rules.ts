import {type ApkUpdate, type BundleUpdateConfig, compareVersion} from '@tamo/remote/update-api'
import {downloaded, type RemoteUpdateResult, upToDate} from '@tamo/remote/versions'

type Versions = Pick<ApkUpdate, 'minVersion' | 'latestVersion' | 'silentVersions'>

/** What has to happen to the native package: too old comes before muted, muted before outdated. */
export function packageUpdate(current: string, {minVersion, latestVersion, silentVersions}: Versions) {
  const isForceUpdate = compareVersion(current, minVersion) < 0
  const isMuted = () => silentVersions.some(version => compareVersion(current, version) === 0)
  const offered = compareVersion(current, latestVersion) < 0 && !isMuted()
  return {needUpdate: isForceUpdate || offered, isForceUpdate}
}

type Outcome = {act: 'restart' | 'offer restart' | 'nothing'} | {act: 'tell'; text: string}

/** What follows from the downloads; only a check that a person started speaks about failures and about no news. */
export function afterDownloads(results: RemoteUpdateResult[], config: BundleUpdateConfig, mode: string): Outcome {
  const news = results.filter(({result}) => result === downloaded)
  const wanted = (publish: string) => news.some(({name}) => config[name]?.publish === publish)
  if (mode === 'noDialog') {
    if (wanted('force')) return {act: 'restart'}
    return {act: wanted('normal') ? 'offer restart' : 'nothing'}
  }
  const failed = results.find(({result}) => result !== downloaded && result !== upToDate)
  if (failed) return {act: 'tell', text: failed.name + failed.result}
  if (!news.length) return {act: 'tell', text: upToDate}
  return {act: wanted('force') ? 'restart' : 'offer restart'}
}
