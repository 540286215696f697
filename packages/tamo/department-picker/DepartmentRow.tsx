/*
 * Draws one department as a row to tick or choose, with a button beside it that leads to its
 * children. A search hit shows its path instead, without badge or button. The row keeps no state:
 * the choice and the way down go back through `onPress` and `onDescend`.
 */
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {Pressable, StyleSheet, View} from 'react-native'
import {TamoIconfont} from '../iconfont'
import {CheckRow} from '../select-sheet'
import {TamoText} from '../text'
import {useLocale} from '../theme'
import {type DepartmentRecord, nameOf} from './records'

type DepartmentRowProps = {
  record: DepartmentRecord
  /** Found by a search: drawn as its path. */
  hit: boolean
  multiple: boolean
  checked: boolean
  /**
   * Goes to the check row alone, so the children of a disabled department can still be reached.
   */
  disabled: boolean
  onPress: () => void
  onDescend: () => void
}

const grey = 'rgba(30, 33, 38, 0.45)'

/**
 * Hidden from screen readers, as the text beside it says where the press leads.
 */
export const Arrow = () => <TamoIconfont aria-hidden name="youjiantou" size={16} color={grey} />

export function DepartmentRow({record, hit, onDescend, ...check}: DepartmentRowProps) {
  const {Theme} = useLocale({})
  // A path of ['A', 'B'] reads "A/B"; a hit without a path gets an empty text.
  const name = hit ? (record.path?.join('/') ?? '') : nameOf(record)
  // Missing and empty children count alike: the button stays in place, grey and disabled, so the
  // rows line up.
  const hasChildren = Boolean(record.children?.length)
  return (
    <View style={styles.row}>
      <CheckRow {...check} name={name} style={[styles.choice, hit && styles.hit]}>
        {hit ? null : (
          <View style={styles.badge}>
            <TamoIconfont name="jiegou" size={20} color="#fff" />
          </View>
        )}
        <TamoText font_size_4={hit} font_size_5={!hit} style={[styles.name, check.checked && {color: Theme.primary6}]}>
          {name}
        </TamoText>
      </CheckRow>
      {hit ? null : (
        <Pressable
          role="button"
          aria-label={`${name}的下级`}
          disabled={!hasChildren}
          onPress={onDescend}
          style={styles.descend}
        >
          <TamoText font_size_4 style={{color: hasChildren ? TOKEN.primary_10 : grey}}>
            下级
          </TamoText>
          <Arrow />
        </Pressable>
      )}
    </View>
  )
}

/**
 * A normal row gets its height from the badge, 36 plus twice 8, or 52 before scaling. A hit has no
 * badge and needs its own minimum of 44, and also the right padding that the button otherwise
 * brings.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  choice: {flex: 1, paddingLeft: normalize(16), paddingVertical: normalize(8)},
  hit: {minHeight: normalize(44), paddingRight: normalize(16)},
  badge: {
    width: normalize(36),
    height: normalize(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    backgroundColor: '#1A6AFF',
  },
  name: {flexShrink: 1},
  descend: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: normalize(16)},
})
