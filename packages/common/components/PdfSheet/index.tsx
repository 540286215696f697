import {PdfView} from '@tamo/phone/pdf-view'
import {TamoButton} from '@tamo/tamo/button'
import {colors} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {PageBody} from '../PageBody'
import {ProModal} from '../ProModal'

type PdfSheetProps = {
  /** The sheet is open while there is one. */
  url?: string
  onClose: () => void
}

/** A PDF over the whole screen. */
export function PdfSheet({url, onClose}: PdfSheetProps) {
  const {top} = useSafeAreaInsets()
  return (
    <ProModal visible={Boolean(url)} animationType="slide" onRequestClose={onClose}>
      <View style={[styles.sheet, {paddingTop: top}]}>
        <View style={styles.document}>{url ? <Document key={url} url={url} /> : null}</View>
        <View style={styles.foot}>
          <TamoButton type="primary" onPress={() => onClose()}>
            关闭
          </TamoButton>
        </View>
      </View>
    </ProModal>
  )
}

function Document({url}: {url: string}) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')

  function fail(error: unknown) {
    // Its message may hold the address, and that a token.
    console.warn('the PDF could not be shown', (error as Error | undefined)?.name)
    setState('failed')
  }

  const load = {
    data: undefined,
    loading: state === 'loading',
    failed: state === 'failed' ? 'PDF加载失败' : undefined,
    again: async () => setState('loading'),
  }
  return (
    <>
      {state !== 'failed' && <PdfView url={url} onLoad={() => setState('shown')} onError={fail} />}
      {state !== 'shown' && (
        <View style={StyleSheet.absoluteFill}>
          <PageBody load={load}>{() => null}</PageBody>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  sheet: {flex: 1, backgroundColor: colors.white},
  document: {flex: 1, backgroundColor: TOKEN.bg},
  foot: {height: 100, paddingHorizontal: TOKEN.space_4, paddingTop: TOKEN.space_3},
})
