/*
 * Offers a native package that already lies on the phone and starts its installation on a press.
 * One lookup runs on mounting and another after each truthy `appDownload` event. Both need a
 * stored version and a file that the native side confirms, but only the first also compares with
 * the running app and the store. The version found becomes the state that decides whether the bar
 * is drawn.
 */
import {tellOnce} from '@tamo/core/requests'
import {authModel} from '@tamo/core/session'
import {EnvironmentConfig} from '@tamo/core/settings'
import {PACKAGE_VERSION_KEY} from '@tamo/core/storage'
import {whichPhone} from '@tamo/phone/device'
import {on} from '@tamo/phone/events'
import {keyValueStore} from '@tamo/phone/key-value'
import {compareVersion, updateApi} from '@tamo/remote/update-api'
import {apkUpdateBridge} from '@tamo/remote/updater'
import {matchesGray} from '@tamo/remote/versions'
import {TamoIconfont} from '@tamo/tamo/iconfont'
import {TamoText} from '@tamo/tamo/text'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {useEffect, useState} from 'react'
import {Pressable, StyleSheet} from 'react-native'

/** The version of the package that lies ready; empty without one. The store may have moved on meanwhile. */
async function checkDownloadTask() {
  // Without a stored version the native side isn't asked at all.
  const downloaded = await keyValueStore.getItem(PACKAGE_VERSION_KEY)
  return downloaded && (await apkUpdateBridge.checkLocalApk()) ? downloaded : ''
}

/** A package may have been announced before this home was built. One that is installed or withdrawn doesn't count. */
async function checkEarlierDownload() {
  const downloaded = await checkDownloadTask()
  // With 3.2 both stored and running, the lookup ends here, before the gray rules and the store
  // are asked.
  if (!downloaded || compareVersion(downloaded, EnvironmentConfig.appVersion) === 0) return ''
  const {id = '', org_ids, store} = authModel.state.userInfos
  // The gray rules know the bar under this name.
  const gray = await matchesGray(id, org_ids ?? [], store?.id ?? '', 'apk-pray')
  const {android} = await updateApi.requestApkConfig(gray)
  // A stored 9.9.9 against 9.10.0 in the store gives an empty result: only the version that the
  // store names now is offered.
  return compareVersion(downloaded, android?.latestVersion ?? '') === 0 ? downloaded : ''
}

/** Offers a downloaded native package for installation. */
export function ApkReadyBar() {
  const [version, setVersion] = useState('')
  useEffect(() => {
    if (whichPhone() === 'ios') return
    // Numbers the lookups, since they may finish out of order. If an event starts number 2 while
    // number 1 still waits for the store, the late result of 1 no longer equals `newest` and is
    // dropped. A lookup that fails leaves the version shown before.
    let newest = 0
    function follow(find: () => Promise<string>) {
      const check = ++newest
      find().then(
        found => check === newest && setVersion(found),
        error => console.warn('the downloaded package is not offered', error),
      )
    }
    follow(checkEarlierDownload)
    return on('appDownload', changed => changed && follow(checkDownloadTask))
  }, [])

  if (!version) return null
  const text = `新版本${version}已就绪, 点击可安装`
  return (
    <Pressable
      role="link"
      aria-label={text}
      style={styles.bar}
      onPress={() => apkUpdateBridge.installApk().catch(tellOnce)}
    >
      <TamoText font_size_4 style={styles.text}>
        {text}
      </TamoText>
      <TamoIconfont name="youjiantou" size={14} color={green} />
    </Pressable>
  )
}

const green = '#008A2E'

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: normalize(15),
    padding: TOKEN.space_3,
    borderRadius: TOKEN.border_radius_m,
    backgroundColor: '#E8FFEA',
  },
  text: {flex: 1, color: green},
})
