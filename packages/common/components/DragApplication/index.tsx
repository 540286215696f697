import {images} from '@tamo/common/assets'
import {deleteApps} from '@tamo/core/common-apps'
import {atFirstTap} from '@tamo/theme/floating'
import {Image, StyleSheet, Text, TouchableOpacity, View} from 'react-native'
import {NewTag, pictureOf, type TileProps, tileStyles} from '../XApplication/tile'

type DragApplicationProps = TileProps & {
  /** Without the badge. */
  isStaging?: boolean
}

/** A tile of the person's own choice of applications, whose badge takes it out of that list. */
export const DragApplication = ({
  text,
  image,
  route = '',
  createTime,
  onOperation,
  isStaging,
}: DragApplicationProps) => (
  <View style={[tileStyles.box, onOperation && tileStyles.edited]}>
    <View style={[tileStyles.content, styles.content]}>
      <NewTag createTime={createTime} />
      <Image source={pictureOf(image)} resizeMode="contain" style={styles.picture} />
      <Text numberOfLines={1} style={styles.name}>
        {text}
      </Text>
      {isStaging ? null : (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={`移除${text ?? ''}`}
          style={styles.badge}
          onPress={() => atFirstTap(() => deleteApps(route, text ?? undefined))}
        >
          <Image source={images.appDelete} style={styles.badgePicture} />
        </TouchableOpacity>
      )}
    </View>
  </View>
)

const styles = StyleSheet.create({
  content: {paddingVertical: 2},
  picture: {width: 40, height: 40},
  name: {maxWidth: '100%', top: 2, color: '#4E5969', fontSize: 11},
  // Above the tag of a new application, which has the same corner.
  badge: {position: 'absolute', top: -10, right: -10, zIndex: 1000},
  badgePicture: {width: 24, height: 24},
})
