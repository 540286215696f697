/*
 * Draws one member as a row with a tick box, an avatar, the name with its tags, and the phone
 * number or a note that there is none. It keeps no selection of its own: a tap is reported through
 * `onChange`, and the new `value` comes in from outside. `locked` disables the box.
 */
import {TamoCheckbox} from '@tamo/tamo/checkbox'
import {TamoTag} from '@tamo/tamo/tag'
import {TamoText} from '@tamo/tamo/text'
import {useLocale} from '@tamo/tamo/theme'
import {colors, normalize, TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, View} from 'react-native'
import type {MemberOption} from './members'

type MemberRowProps = {member: MemberOption; locked: boolean; onChange: (value: boolean) => void}

/**
 * A kind without an entry here falls back to `copied`, so an unknown kind is tagged like a copy
 * recipient.
 */
const tags = new Map([
  ['START', {children: '申请人', color: TOKEN.primary_10, backgroundColor: TOKEN.primary_1}],
  ['APPROVE', {children: '审批人', color: TOKEN.yellow_10, backgroundColor: TOKEN.yellow_1}],
])
const copied = {children: '抄送人', color: TOKEN.grey_7, backgroundColor: TOKEN.grey_05}

/**
 * The name is split by code points, so a surrogate pair isn't cut in half; 人105 gives 05. The
 * avatar is hidden from screen readers because the tick box already carries the name.
 */
export function MemberRow({member: {label, value, nodeTypes, tel}, locked, onChange}: MemberRowProps) {
  const {Theme} = useLocale({})
  return (
    <View style={styles.row}>
      <TamoCheckbox accessibilityLabel={label} value={value} disabled={locked} onChange={onChange} />
      <View aria-hidden style={[styles.avatar, {backgroundColor: Theme.primary6}]}>
        <TamoText font_size_4 style={styles.initials}>
          {[...label].slice(-2).join('')}
        </TamoText>
      </View>
      <View style={styles.texts}>
        <View style={styles.head}>
          <TamoText font_size_6 numberOfLines={1} style={styles.name}>
            {label}
          </TamoText>
          {nodeTypes.map(kind => (
            <TamoTag key={kind} fill="hazy" {...(tags.get(kind) ?? copied)} />
          ))}
        </View>
        <TamoText font_size_3 grey_45>
          {tel ?? '没有手机号，无法入群'}
        </TamoText>
      </View>
    </View>
  )
}

/**
 * Serves as width, height and, halved, as radius, which makes the avatar a circle.
 */
const avatar = normalize(40)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: TOKEN.space_3,
    marginHorizontal: TOKEN.space_4,
    paddingVertical: TOKEN.space_3,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: TOKEN.grey_1,
  },
  avatar: {width: avatar, height: avatar, borderRadius: avatar / 2, alignItems: 'center', justifyContent: 'center'},
  initials: {color: colors.white},
  texts: {flex: 1, gap: 2},
  head: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: TOKEN.space_1},
  name: {maxWidth: '100%'},
})
