/*
 * Gets leave to use the camera, shows it behind the aiming frame and hands one read to its owner.
 * `stage` steers this: asking leads to running, refused or failed, and the camera itself can end
 * the running stage through `onStop`. The retry button only sets the stage back to asking, which
 * makes the effect ask again. `done` shuts out reads after the first that counts and after
 * unmounting.
 */
import {readScan, type ScanResult} from '@tamo/core/codes'
import {CodeCamera} from '@tamo/phone/code-camera'
import {permissions} from '@tamo/phone/permissions'
import {mayUseCamera} from '@tamo/phone/permissions/camera'
import {TamoButton} from '@tamo/tamo/button'
import {colors} from '@tamo/theme/constants'
import {showToast} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation'
import {useEffect, useRef, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {AimingFrame} from './AimingFrame'

type ViewfinderProps = {
  skipsUnreadable: boolean
  /** Once; without a result when the code names no goods. */
  onDone(result?: ScanResult): void
}

const troubles = {
  refused: ['需要相机权限', '请在系统设置中允许使用相机后重试'],
  failed: ['无法扫码', '请确认相机没有被其他应用占用，然后重试'],
}

const openSettings = () => permissions.openSettings().catch(() => showToast('无法打开设置'))

export function Viewfinder({skipsUnreadable, onDone}: ViewfinderProps) {
  const [stage, setStage] = useState<'asking' | 'running' | keyof typeof troubles>('asking')
  // A ref, since two reads can come before the next render and the second would still see the old
  // state.
  const done = useRef(false)

  useEffect(() => {
    if (stage !== 'asking') return
    mayUseCamera().then(
      allowed => setStage(allowed ? 'running' : 'refused'),
      () => setStage('failed'),
    )
  }, [stage])

  // A phone's camera may still report after its view has gone.
  useEffect(() => {
    // React's strict mode runs the cleanup and then this effect again on the same ref; without the
    // reset the viewfinder would ignore every read.
    done.current = false
    return () => {
      done.current = true
    }
  }, [])

  function read(text: string) {
    if (done.current) return
    const result = readScan(text)
    // Returns before `done` is set, so the camera reads on. Without `skipsUnreadable` such a code
    // ends the scan with no result.
    if (result === 'unreadable' && skipsUnreadable) return
    // Set before the call, so that a read arriving while the owner responds is already too late.
    done.current = true
    onDone(typeof result === 'object' ? result : undefined)
  }

  // The frame stands there while permission is still being asked, and stays in place when the
  // camera appears.
  if (stage === 'asking' || stage === 'running') {
    return (
      <>
        {stage === 'running' && <CodeCamera onRead={read} onStop={setStage} />}
        <AimingFrame />
      </>
    )
  }
  const [title, advice] = troubles[stage]
  return (
    <View role="alert" style={styles.trouble}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.advice}>{advice}</Text>
      <View style={styles.buttons}>
        <TamoButton size="m" type="ghost" onPress={() => setStage('asking')}>
          重试
        </TamoButton>
        {stage === 'refused' && (
          <TamoButton size="m" type="primary" onPress={openSettings}>
            去设置
          </TamoButton>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  trouble: {alignItems: 'center', gap: TOKEN.space_2, paddingHorizontal: TOKEN.space_4},
  title: {color: colors.white, fontSize: TOKEN.font_size_6, fontWeight: '500'},
  advice: {color: colors.white, opacity: 0.7, fontSize: TOKEN.font_size_3, textAlign: 'center'},
  buttons: {flexDirection: 'row', gap: TOKEN.space_3, marginTop: TOKEN.space_4},
})
