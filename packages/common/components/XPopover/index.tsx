import {coverWords} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {type ReactNode, useRef, useState} from 'react'
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Popover, type PopoverProps} from '../../blocks/Popover'
import {XText} from '../XText'
import {xPopoverStyles} from './xPopoverStyles'

export type XPopoverItem = {text?: string; onPress?: () => void; isHidden?: boolean}

export type XPopoverProps = Partial<Omit<PopoverProps, 'children'>> & {
  /** What opens the menu. */
  btn: ReactNode
  /** A screen leaves an item out by null or false, as in `canEdit && {…}`. */
  field?: GivenList<XPopoverItem | false> | false
  textViewStyle?: StyleProp<ViewStyle>
  btnViewStyle?: StyleProp<ViewStyle>
}

/** The items that the menu shows; a screen leaves one out by null or by `isHidden`. */
export const shownItems = (field: XPopoverProps['field']) =>
  entriesIn(field).flatMap(item => (item && !item.isHidden && item.text ? [item] : []))

/** A menu behind a small button, such as "more" in a page header. */
export function XPopover({btn, field, textViewStyle = styles.text, btnViewStyle, ...popover}: XPopoverProps) {
  const [open, setOpen] = useState(false)
  const isOpen = useRef(open)
  isOpen.current = open
  const items = shownItems(field)

  function choose(act?: () => void) {
    // A busy phone hands over a second tap before the menu has gone. One that its owner shows may stay.
    if (!isOpen.current && !popover.visible) return
    isOpen.current = false
    setOpen(false)
    act?.()
  }

  const menu = (
    <View style={styles.menu}>
      {items.map(({text, onPress}, place) => (
        <Pressable
          key={text}
          accessibilityRole="menuitem"
          style={({pressed}) => [styles.row, place < items.length - 1 && styles.line, pressed && styles.pressed]}
          onPress={() => choose(onPress)}
        >
          <View style={[xPopoverStyles.textContainer, textViewStyle]}>
            <XText style={xPopoverStyles.text} numberOfLines={1}>
              {text}
            </XText>
          </View>
        </Pressable>
      ))}
    </View>
  )

  return (
    <Popover
      withPointer={false}
      visible={open}
      onOpen={() => setOpen(true)}
      onClose={() => setOpen(false)}
      popover={menu}
      {...popover}
    >
      <View style={[styles.button, btnViewStyle]}>{coverWords(btn)}</View>
    </Popover>
  )
}

const styles = StyleSheet.create({
  menu: {paddingHorizontal: 14, borderRadius: 6, backgroundColor: '#fff'},
  row: {height: 44, justifyContent: 'center'},
  line: {borderBottomWidth: 0.5, borderBottomColor: colors.lineGrey},
  pressed: {opacity: 0.5},
  text: {height: 50},
  button: {width: 40, height: 50, marginRight: 8, alignItems: 'flex-end', justifyContent: 'center'},
})
