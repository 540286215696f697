import {type ApkUpdate, type BundleUpdateConfig, versionText} from '@tamo/remote/update-api'
import {downloaded, type RemoteUpdateResult, upToDate} from '@tamo/remote/versions'

const numbers = (version: string) =>
  versionText(version)
    .split('.')
    .map(part => Number(part) || 0)

/** 1 when the first version is newer, -1 when the second one is, else 0. */
export function compareVersion(a: string, b: string) {
  const [left, right] = [numbers(a), numbers(b)]
  for (let place = 0; place < Math.max(left.length, right.length); place++) {
    const difference = (left[place] ?? 0) - (right[place] ?? 0)
    if (difference) return difference > 0 ? 1 : -1
  }
  return 0
}

type Versions = Pick<ApkUpdate, 'minVersion' | 'latestVersion' | 'silentVersions'>

/** What has to happen to the native package: too old comes before muted, muted before outdated. */
export function packageUpdate(current: string, {minVersion, latestVersion, silentVersions}: Versions) {
  const isForceUpdate = compareVersion(current, minVersion) < 0
  const offered = compareVersion(current, latestVersion) < 0 && !silentVersions.map(versionText).includes(current)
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
