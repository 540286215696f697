import {StyleSheet, View} from 'react-native'
import Pdf from 'react-native-pdf'
import {fetchable} from '../file-system/address'
import type {PdfViewProps} from './types'

export const PdfView = ({url, onLoad, onError}: PdfViewProps) => (
  <Pdf
    source={{uri: fetchable(url), cache: false}}
    trustAllCerts={false}
    style={styles.viewer}
    // The owner shows that it loads.
    renderActivityIndicator={() => <View />}
    onLoadComplete={onLoad}
    onError={onError}
  />
)

const styles = StyleSheet.create({viewer: {flex: 1, backgroundColor: 'transparent'}})
