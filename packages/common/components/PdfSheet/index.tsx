import {later} from '@tamo/core/navigation'
import {network} from '@tamo/phone/network'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {FileSheet, type FileSheetProps} from '../FileSheet'
import {PageBody} from '../PageBody'

const PdfView = later(async () => (await import('@tamo/phone/pdf-view')).PdfView)

/** A "%" that begins no escape belongs to the file's name. The viewer escapes the other signs. */
const escaped = (url: string) => url.replace(/%(?![\da-f]{2})/gi, '%25')

/** A PDF over the whole screen. */
export const PdfSheet = ({url = '', onClose}: FileSheetProps) => (
  <FileSheet url={url} onClose={onClose}>
    <Document key={url} url={escaped(url)} />
  </FileSheet>
)

function Document({url}: {url: string}) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')
  const [online, setOnline] = useState(true)

  useEffect(() => network.listen(setOnline), [])
  useEffect(() => {
    if (online) setState(now => (now === 'failed' ? 'loading' : now))
  }, [online])

  function fail(error: unknown) {
    // Its message may hold the address, and that a token.
    console.warn('the PDF could not be shown', (error as Error | undefined)?.name)
    setState('failed')
  }

  const load = {
    data: undefined,
    loading: state === 'loading',
    failed: state === 'failed' ? 'PDF加载失败' : undefined,
    offline: state === 'failed' && !online,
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
