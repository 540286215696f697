/*
 * The entry page of the component samples: lists the families in `gallery`, group by group, and
 * opens the sample screen of the one that is pressed. The page holds no list of its own, so what
 * it shows and where it leads come from the gallery alone.
 */
import {XIcon} from '@tamo/common'
import {TamoAppProvider, TamoIconfontNew, TamoText, TOKEN} from '@tamo/tamo'
import {useContext} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../types'
import {gallery} from './gallery'
import {Sample, SamplePage} from './Sample'

/**
 * Routes are named after the application and the screen, so in `RemoteAppBase` an entry with the
 * screen `KitAlerts` leads to `RemoteAppBase.KitAlerts`. The screen is also the React key, so it
 * must be unique within its group.
 */
export default function Kit({navigation, remoteApp}: RemoteScreenProps) {
  // The theme may be absent; the icons then get no colours from here, but the rows still work.
  const {theme} = useContext(TamoAppProvider)
  return (
    <SamplePage title="组件示例">
      {Object.entries(gallery).map(([group, families]) => (
        <Sample key={group} name={group} stacked>
          {families.map(({screen, icon, name, parts}) => (
            <Pressable
              key={screen}
              accessibilityRole="link"
              style={({pressed}) => [styles.family, pressed && styles.pressed]}
              onPress={() => navigation.navigate(`${remoteApp}.${screen}`)}
            >
              <View style={[styles.icon, {backgroundColor: theme?.primary1}]}>
                <TamoIconfontNew name={icon} size={22} color={theme?.primary6} />
              </View>
              <View style={styles.texts}>
                <TamoText font_size_5>{name}</TamoText>
                <TamoText grey_45 font_size_3>
                  {parts}
                </TamoText>
              </View>
              <XIcon name="iconleft" size={16} color={TOKEN.grey_25} />
            </Pressable>
          ))}
        </Sample>
      ))}
    </SamplePage>
  )
}

/**
 * The texts take all the width that is left, which keeps the arrows at the right edge.
 */
const styles = StyleSheet.create({
  family: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_3},
  pressed: {opacity: 0.7},
  icon: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TOKEN.border_radius_m,
  },
  texts: {flex: 1, gap: TOKEN.space_1},
})
