/*
 * Shows a PDF in the native viewer. A web address is first fetched by `useOwnFile`, and nothing is
 * drawn until that file is there; any other address goes to the viewer through `fetchable`.
 */
import {StyleSheet, View} from 'react-native'
import Pdf from 'react-native-pdf'
import {fetchable} from '../file-system/address'
import type {PdfViewProps} from './types'
import {useOwnFile} from './useOwnFile'

export function PdfView({url, onLoad, onError}: PdfViewProps) {
  const remote = /^https?:/i.test(url)
  // The hook has to run on each render, so a local file passes undefined instead of skipping the
  // call.
  const file = useOwnFile(remote ? url : undefined, onError)
  if (remote && !file) return null
  return (
    <Pdf
      source={{uri: file ?? fetchable(url), cache: false}}
      trustAllCerts={false}
      style={styles.viewer}
      // The owner shows that it loads.
      renderActivityIndicator={() => <View />}
      onLoadComplete={onLoad}
      onError={onError}
    />
  )
}

const styles = StyleSheet.create({viewer: {flex: 1, backgroundColor: 'transparent'}})
