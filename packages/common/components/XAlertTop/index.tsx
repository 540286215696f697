import {images} from '@tamo/common/assets'
import {Image, type ImageSourcePropType, Text, View} from 'react-native'
import {xAlertTopStyles} from './xAlertTopStyles'

type XAlertTopProps = {title?: string; image?: ImageSourcePropType}

/** The head of a dialog, with a picture that stands out of its top edge. */
export function XAlertTop({title = '提示', image = images.alertNotify}: XAlertTopProps) {
  return (
    <>
      <View style={xAlertTopStyles.container}>
        <View style={xAlertTopStyles.ViewStyle} />
        <Text style={xAlertTopStyles.text} numberOfLines={1}>
          {title}
        </Text>
      </View>
      <Image style={xAlertTopStyles.Image} source={image} />
    </>
  )
}
