/*
 * Draws one tile of the component centre: the name of a module, a tag or an add button, and a
 * preview picture. The choice between tag and button rests on isSelect alone, so a press changes
 * the tile only when the parent passes a new value. Preview measures its picture first and draws
 * it afterwards, once the shape is known.
 */
import type {HomeModuleEntry} from '@tamo/core/stores'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {TamoTag} from '@tamo/tamo/tag'
import {TamoText} from '@tamo/tamo/text'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {useEffect, useState} from 'react'
import {Image, type ImageURISource, Pressable, StyleSheet, View} from 'react-native'

type WithAddButtonProps = {data: HomeModuleEntry; isSelect: boolean; onAddPress(): void}

/** As high as its shape asks for; a picture that is missing takes no room. */
function Preview({uri}: {uri?: string}) {
  const [aspectRatio, setAspectRatio] = useState<number>()
  // Only the ratio is kept, as the width follows the tile: a picture of 600 by 300 gives 2, and in
  // a tile 340 wide it stands 170 high.
  useEffect(() => {
    if (uri)
      Image.getSize(
        uri,
        (width, height) => setAspectRatio(width / height),
        () => console.warn('no preview:', uri),
      )
  }, [uri])

  // Covers a picture without a uri, one not measured yet, and one whose measuring failed: in each
  // case no ratio has been set.
  if (!aspectRatio) return null
  return (
    <Image
      aria-hidden
      source={{uri, cache: 'force-cache'}}
      resizeMode="stretch"
      style={[styles.preview, {aspectRatio}]}
    />
  )
}

/** A module on offer: its name, its preview, and whether it is chosen. */
export function WithAddButton({data: {label, image}, isSelect, onAddPress}: WithAddButtonProps) {
  return (
    <View role="group" aria-label={label} style={styles.tile}>
      <View style={styles.head}>
        <TamoText font_size_3 grey_7 numberOfLines={1} style={styles.label}>
          {label}
        </TamoText>
        {isSelect ? (
          <TamoTag fill="hazy" color={TOKEN.green_10} backgroundColor="#E1F3E8">
            已添加
          </TamoTag>
        ) : (
          <Pressable role="button" aria-label={`添加${label}`} style={styles.add} onPress={() => onAddPress()}>
            <TamoIconfontNew aria-hidden name="tianjia" size={20} color={TOKEN.primary_10} />
          </Pressable>
        )}
      </View>
      <Preview uri={(image as ImageURISource | undefined)?.uri} />
    </View>
  )
}

const styles = StyleSheet.create({
  tile: {marginBottom: 8},
  head: {height: normalize(40), flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10},
  label: {flex: 1},
  add: {marginRight: -10, padding: 10},
  preview: {width: '100%', borderRadius: TOKEN.border_radius_m},
})
