/*
 * Draws the walked path as a row of links, with a fixed root step ahead of one step per option in
 * the path. It holds no state: the path comes in as a prop, each label goes through `textIn`, and
 * a press goes out as an index into `currentPath`.
 */
import {textIn} from '@tamo/core/utilities'
import {normalize} from '@tamo/theme/foundation'
import {Pressable, StyleSheet, View} from 'react-native'
import {TamoText} from '../text'
import {useLocale} from '../theme'
import type {CascaderOption} from './options'

type BreadcrumbProps = {
  currentPath: CascaderOption[]
  /** -1 is the top level. */
  onBreadcrumbPress: (index: number) => void
  disabled: boolean
}

export function Breadcrumb({currentPath, onBreadcrumbPress, disabled}: BreadcrumbProps) {
  const {Theme} = useLocale({})
  // On the top level there is no row at all, so the root link shows only once a level has been
  // entered.
  if (!currentPath.length) return null
  // The root takes place 0, so `place - 1` is the index to report: for the path A, a1 the links
  // give -1, 0 and 1.
  return (
    <View style={styles.row}>
      {['省份', ...currentPath.map(({label}) => textIn(label))].map((label, place) => (
        <View key={place} style={styles.step}>
          {place ? <TamoText style={[styles.separator, {color: Theme.text4}]}>{' > '}</TamoText> : null}
          <Pressable role="link" disabled={disabled} onPress={() => onBreadcrumbPress(place - 1)} style={styles.link}>
            <TamoText numberOfLines={1} style={[styles.label, {color: Theme.primary6}]}>
              {label}
            </TamoText>
          </Pressable>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: normalize(16), paddingVertical: normalize(6)},
  step: {maxWidth: '100%', flexDirection: 'row', alignItems: 'center'},
  separator: {flexShrink: 0, fontSize: normalize(14)},
  link: {flexShrink: 1, paddingVertical: normalize(6)},
  label: {fontSize: normalize(14), fontWeight: '500'},
})
