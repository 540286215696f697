/*
 * Shows a picture above a line of text, centred in the space it is given, for a search without
 * results.
 */
import {images} from '@tamo/common/assets'
import {Image, type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {XText} from '../XText'

type XSearchNoneProps = {source?: ImageSourcePropType; text?: string}

/**
 * The defaults stand in only for undefined, so an empty `text` leaves the picture without words.
 */
export function XSearchNone({source = images.searchResultNone, text = '抱歉，暂无您查找的内容！'}: XSearchNoneProps) {
  return (
    <View style={styles.box}>
      <Image source={source} style={styles.picture} />
      <XText font999 style={styles.text}>
        {text}
      </XText>
    </View>
  )
}

const styles = StyleSheet.create({
  // Below a table's header less is left.
  box: {width: '100%', height: '90%', flexShrink: 1, alignItems: 'center', justifyContent: 'center'},
  picture: {width: 227, height: 123},
  text: {marginTop: 20, paddingHorizontal: 16, textAlign: 'center'},
})
