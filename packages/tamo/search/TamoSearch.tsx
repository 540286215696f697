/*
 * A search bar with a magnifier, a text field and a clear button, and room for something after it.
 * The text is held here: typing and clearing both go through `change`, which stores the text and
 * then reports it, while a new `inputConfig.value` replaces it without a report. The other field
 * settings are spread over the bar's own and win, except for `style`, which is merged.
 */
import {normalize} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useFollow, useHeld} from '../held'
import {TamoIconfont} from '../iconfont'
import {TamoInput, type TamoInputProps} from '../input'
import {coverWords} from '../text'
import {useLocale} from '../theme'

type TamoSearchProps = {
  placeholder?: string
  onChange?: (text: string) => void
  /** Settings of the field. Its `value` replaces the shown text whenever it changes. */
  inputConfig?: TamoInputProps
  /**
   * Governs the bar's own button, drawn only while there is text. The one built into the field is
   * off unless `inputConfig` turns it on.
   */
  clearable?: boolean
  containerStyle?: StyleProp<ViewStyle>
  searchbarStyle?: StyleProp<ViewStyle>
  /** Stands after the bar. */
  extend?: ReactNode
}

export function TamoSearch({
  placeholder,
  onChange,
  inputConfig = {},
  clearable = true,
  containerStyle,
  searchbarStyle,
  extend,
}: TamoSearchProps) {
  const {Theme} = useLocale({})
  // `value` and `style` are taken out so that the spread below can't undo the held text or the
  // merged style.
  const {value, style, ...config} = inputConfig
  const [text, setText] = useHeld(value || '')
  // With a `value` of "a", the user can type "ab" and it stays, until the owner passes something
  // other than "a".
  useFollow(value, () => setText(value || ''))

  // An `onChange` in `inputConfig` takes the place of this for typing. The text is then not
  // stored, and the owner has to pass it back as `value`. The clear button still comes through
  // here.
  const change = (next: string) => {
    setText(next)
    onChange?.(next)
  }

  return (
    <View style={[styles.row, containerStyle]}>
      <View style={[styles.bar, {backgroundColor: Theme.search_background_color}, searchbarStyle]}>
        <TamoInput
          prefix={<TamoIconfont name="sousuo" size={normalize(15)} color={grey} />}
          clearable={false}
          placeholder={placeholder || '请输入内容'}
          placeholderTextColor={grey}
          returnKeyType="search"
          value={text}
          onChange={change}
          {...config}
          style={[styles.field, style]}
        />
        {clearable && text ? (
          <Pressable
            style={styles.clear}
            onPress={() => change('')}
            hitSlop={{top: 10, bottom: 10, left: 10, right: normalize(6)}}
            accessibilityRole="button"
            accessibilityLabel="清除"
          >
            <TamoIconfont name="qingchu" size={normalize(15)} color="rgba(30, 33, 38, 0.25)" />
          </Pressable>
        ) : null}
      </View>
      {coverWords(extend)}
    </View>
  )
}

const grey = 'rgba(30, 33, 38, 0.45)'

/**
 * The clear glyph is 15 wide and sits 6 from the edge, so it takes 21 of the 24 that `bar` keeps
 * free at its end.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: normalize(12),
    paddingVertical: normalize(8),
    backgroundColor: 'transparent',
  },
  bar: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingLeft: normalize(6),
    paddingRight: normalize(24),
    borderRadius: normalize(4),
  },
  field: {
    flex: 1,
    width: '100%',
    height: normalize(36),
    // A row lower than this doesn't squash it.
    maxHeight: undefined,
    paddingLeft: normalize(6),
    paddingRight: normalize(30),
    borderRadius: normalize(4),
    fontSize: normalize(14),
    color: '#1f2126',
    outlineWidth: 0,
    textAlignVertical: 'center',
  },
  // In the room that the bar keeps at its end, so that the text stays where it is.
  clear: {position: 'absolute', right: normalize(6)},
})
