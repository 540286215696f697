/*
 * Fills a place that has no data with a picture, a text and whatever the caller adds beneath. An
 * image source is drawn by Image; an element, or the built-in drawing when there is no source,
 * goes into a View of the same size. An empty `tips` gets the default text, too.
 */
import {colors} from '@tamo/theme/constants'
import {isValidElement, type ReactElement, type ReactNode} from 'react'
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native'
import {EmptyPicture} from './EmptyPicture'

type EmptyBoxProps = {
  tips?: string
  source?: ImageSourcePropType | ReactElement
  imageStyle?: StyleProp<ImageStyle>
  contentStyle?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function EmptyBox({tips, source, imageStyle, contentStyle, containerStyle, children}: EmptyBoxProps) {
  return (
    <View style={[styles.container, containerStyle]}>
      <View style={[styles.content, contentStyle]}>
        {source && !isValidElement(source) ? (
          <Image source={source as ImageSourcePropType} style={[styles.picture, imageStyle]} />
        ) : (
          <View style={[styles.picture, imageStyle as StyleProp<ViewStyle>]}>{source ?? <EmptyPicture />}</View>
        )}
        <Text numberOfLines={4} style={styles.tips}>
          {tips || '暂无数据'}
        </Text>
        {children}
      </View>
    </View>
  )
}

/**
 * The picture's size equals the viewBox of PageDrawing, whose drawing fills its parent and so
 * needs a sized one. The percentage in marginTop is taken from the parent's width, not its height:
 * 400 wide gives 200.
 */
const styles = StyleSheet.create({
  container: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'transparent'},
  content: {width: '100%', height: '100%', marginTop: '50%', alignItems: 'center'},
  picture: {width: 146, height: 98},
  tips: {marginTop: 14, paddingHorizontal: 16, color: colors.textGrey, fontSize: 14, textAlign: 'center'},
})
