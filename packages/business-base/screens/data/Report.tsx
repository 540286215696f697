/*
 * Draws one report entry as a tile with an icon, a title and a subtitle. The tile knows nothing of
 * where it leads: a press hands the whole entry to `onRoute`, and the caller decides.
 */
import {sourceOf} from '@tamo/common/assets/sourceOf'
import type {BiTabEntry} from '@tamo/common/config/remoteRoute'
import {TamoText} from '@tamo/tamo/text'
import {TOKEN} from '@tamo/theme/foundation'
import {Image, StyleSheet, TouchableOpacity, View} from 'react-native'

type ReportProps = {entry: BiTabEntry; onRoute(entry: BiTabEntry): void}

/** One of two in a row. */
export const Report = ({entry, onRoute}: ReportProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.5} onPress={() => onRoute(entry)} style={styles.report}>
    <Image source={sourceOf(entry.icon)} resizeMode="contain" style={styles.icon} />
    <View style={styles.texts}>
      <TamoText font_size_3 grey_10 numberOfLines={2}>
        {entry.title}
      </TamoText>
      <TamoText font_size_1 grey_45 numberOfLines={1}>
        {entry.subTitle}
      </TamoText>
    </View>
  </TouchableOpacity>
)

/**
 * Half the width gives two tiles per line in a wrapping row. `flex: 1` keeps the texts to the
 * space beside the icon, so long ones are cut at their line limit.
 */
const styles = StyleSheet.create({
  report: {width: '50%', flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_2, marginTop: 20},
  icon: {width: 36, height: 36},
  texts: {flex: 1, gap: 2, paddingRight: TOKEN.space_1},
})
