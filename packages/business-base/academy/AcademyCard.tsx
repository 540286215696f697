/*
 * Draws a card with a title row above a banner, the whole of it one button. A press goes to
 * `useAcademy`, which ignores it without an `hrs_user_id` or within three seconds of the last one,
 * so the card keeps no state of its own.
 */
import {modulePictures} from '@tamo/common/assets/modulePictures'
import {references} from '@tamo/common/assets/references'
import {Item} from '@tamo/common/components/Item'
import {TamoIconfont} from '@tamo/tamo/iconfont'
import {TamoText} from '@tamo/tamo/text'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {Image, Pressable, StyleSheet} from 'react-native'
import {academyName, useAcademy} from './useAcademy'

const {banner1} = references(modulePictures)

export function AcademyCard() {
  const open = useAcademy()
  return (
    <Pressable role="button" aria-label={`${academyName} 去学习`} onPress={open} style={styles.block}>
      <Item containerStyle={styles.head}>
        <TamoText font_size_5 semiBold style={styles.title}>
          {academyName}
        </TamoText>
        <TamoText font_size_3 grey_45>
          去学习
        </TamoText>
        <TamoIconfont name="youjiantou" size={normalize(13)} color={TOKEN.grey_45} />
      </Item>
      <Image source={banner1} resizeMode="stretch" style={styles.picture} />
    </Pressable>
  )
}

/**
 * The block clips its content, which gives the picture the rounded corners, while the head's zero
 * margins and radius let it meet the block's edges. The picture's background colour shows until
 * the banner is drawn.
 */
const styles = StyleSheet.create({
  block: {marginHorizontal: TOKEN.space_3, borderRadius: TOKEN.border_radius_m, overflow: 'hidden'},
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    marginTop: 0,
    marginHorizontal: 0,
    padding: TOKEN.space_3,
    borderRadius: 0,
  },
  title: {flex: 1},
  picture: {width: '100%', height: normalize(134), backgroundColor: TOKEN.primary_1},
})
