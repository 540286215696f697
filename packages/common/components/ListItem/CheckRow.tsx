/*
 * Draws one pressable row with a tick box and, where given, a customer status, a tag, a label and
 * a description. The tick comes in through `checked`, and a press only reports the opposite value
 * through `onChange`, so the row looks different once its caller passes the new value back.
 * `CheckPress` takes the press for the whole row, while the mark inside it is only drawn.
 */
import {textIn} from '@tamo/core/utilities'
import {CheckPress} from '@tamo/theme/check-press'
import {colors} from '@tamo/theme/constants'
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native'
import {CheckMark} from '../CheckBox'
import {Status, type StatusProps} from '../Item/Status'
import {SquareMark} from '../MultipleCheckBox'
import {rowStyles} from './rowStyles'

/**
 * The value and the type share one name, so `TagType.RED` and the plain string 'RED' both fit
 * `tagType`.
 */
export const TagType = {BLUE: 'BLUE', GREEN: 'GREEN', RED: 'RED'} as const
export type TagType = keyof typeof TagType

export type CheckRowProps = {
  checked?: boolean
  onChange?: (checked: boolean) => void
  label?: string | null
  labelStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  /** Of the part right of the box. */
  style_r?: StyleProp<ViewStyle>
  disable?: boolean
  /** A square box in the place of the round one. */
  multiple?: boolean
  /**
   * Even an empty object adds the status and the divider: label 王 with phone '137' reads 王丨137.
   */
  client?: {type?: unknown; phone?: unknown} | null
  desc?: string | null
  tag?: {tagLable?: string | null; tagType?: TagType} | null
}

const tagColors = {
  BLUE: {backgroundColor: '#E8F4FF', color: '#1C6AFF'},
  GREEN: {backgroundColor: '#E8FFE9', color: '#00B42B'},
  RED: {backgroundColor: '#FFECE8', color: '#F53F3F'},
}

/**
 * The keys are `unknown` so that `client.type` can be looked up unchecked. A type without an entry
 * gives undefined, which spreads to no props at all.
 */
const statuses = new Map<unknown, StatusProps>([
  ['INTENT', {value: '意向客户', type: 'yellow'}],
  ['NORMAL', {value: '正式客户', type: 'green'}],
  ['INVALID', {value: '无效客户', type: 'red'}],
])

/** Shows `checked` and nothing of its own, so a list can reuse it for another record. */
export function CheckRow(props: CheckRowProps) {
  const {checked = false, onChange, label, labelStyle, style, style_r, disable, multiple, client, desc, tag} = props
  // The mark counts as disabled only while it is unticked. `SquareMark` looks at `disabled` before
  // `checked`, so passing `disable` alone would hide the tick of a row that is both ticked and
  // disabled.
  const Mark = multiple ? SquareMark : CheckMark
  return (
    <CheckPress
      checked={checked}
      disabled={disable}
      style={[rowStyles.row, rowStyles.line, style]}
      onPress={() => onChange?.(!checked)}
    >
      <Mark checked={checked} disabled={disable && !checked} />
      <View style={[styles.right, rowStyles.line, style_r]}>
        {client ? <Status {...statuses.get(client.type)} /> : null}
        <View style={styles.texts}>
          <View style={styles.title}>
            {tag ? <Text style={[styles.tag, tag.tagType && tagColors[tag.tagType]]}>{tag.tagLable}</Text> : null}
            <Text numberOfLines={2} style={[rowStyles.label, disable && styles.disabled, labelStyle]}>
              {label}
              {client ? `丨${textIn(client.phone)}` : null}
            </Text>
          </View>
          {desc ? (
            <Text numberOfLines={1} style={styles.desc}>
              {desc}
            </Text>
          ) : null}
        </View>
      </View>
    </CheckPress>
  )
}

const styles = StyleSheet.create({
  right: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginLeft: 10,
    // Its line lies on that of the row.
    marginBottom: -StyleSheet.hairlineWidth,
    paddingVertical: 3,
  },
  texts: {flex: 1},
  title: {flexDirection: 'row', alignItems: 'center', gap: 6},
  tag: {flexShrink: 0, paddingHorizontal: 4, borderRadius: 2, overflow: 'hidden', fontSize: 11, lineHeight: 16},
  disabled: {color: colors.second},
  desc: {color: colors.textGrey, fontSize: 12, lineHeight: 16},
})
