import {later} from '@tamo/core/navigation'
import {StyleSheet, View} from 'react-native'
import {PageBody} from '../../components/PageBody'
import {useViewLoad} from '../../components/PageBody/useViewLoad'
import {FileSheet, type FileSheetProps} from '../FileSheet'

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
  const {attempt, load, onLoad, onError} = useViewLoad('PDF加载失败')

  function fail(error: unknown) {
    // Its message may hold the address, and that a token.
    console.warn('the PDF could not be shown', (error as Error | undefined)?.name)
    onError()
  }

  return (
    <>
      {load.failed ? null : <PdfView key={attempt} url={url} onLoad={onLoad} onError={fail} />}
      {load.loading || load.failed ? (
        <View style={StyleSheet.absoluteFill}>
          <PageBody load={load}>{() => null}</PageBody>
        </View>
      ) : null}
    </>
  )
}
