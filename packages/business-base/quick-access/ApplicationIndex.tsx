import type {ApplicationEntry} from '@tamo/common/config/remoteRoute'
import {TamoText} from '@tamo/tamo/text'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {Image, StyleSheet, TouchableOpacity} from 'react-native'

type ApplicationIndexProps = Pick<ApplicationEntry, 'route' | 'image'> & {text: string; onPress(route: string): void}

/** One application in a grid of four columns. */
export const ApplicationIndex = ({route, image, text, onPress}: ApplicationIndexProps) => (
  <TouchableOpacity role="button" onPress={() => onPress(route)} style={styles.cell}>
    <Image source={typeof image === 'string' ? {uri: image} : image} resizeMode="contain" style={styles.picture} />
    <TamoText font_size_2 grey_7 numberOfLines={1}>
      {text}
    </TamoText>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  cell: {width: '25%', alignItems: 'center', gap: TOKEN.space_1, paddingHorizontal: 2, paddingBottom: TOKEN.space_3},
  picture: {width: normalize(48), height: normalize(48)},
})
