/*
 * Draws a bar with a tick-all box on the left and a confirm button on the right. It keeps no
 * state: `all` comes from the owner, and `onAll` hands back the wanted state for the owner to act
 * on.
 */
import {once} from '@tamo/theme/floating'
import {Pressable, StyleSheet, Text, View} from 'react-native'
import {TamoCheckbox} from '../checkbox'
import {accent} from './accent'

type BottomBarProps = {all: boolean; onAll: (checked: boolean) => void; confirmText: string; onConfirm: () => void}

/**
 * The Pressable round the box widens the area that takes a press; it stays out of the tab order
 * and isn't an accessibility element, so that the checkbox speaks for both.
 */
export const BottomBar = ({all, onAll, confirmText, onConfirm}: BottomBarProps) => (
  <View style={styles.bar}>
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => onAll(!all)}
      style={({pressed}) => [styles.all, pressed && {opacity: 0.7}]}
    >
      <TamoCheckbox label="全选" gap={8} labelTextStyle={styles.allText} value={all} onChange={onAll} />
    </Pressable>
    <Pressable
      role="button"
      onPress={once(onConfirm)}
      style={({pressed}) => [styles.confirm, pressed && {opacity: 0.8}]}
    >
      <Text numberOfLines={1} style={styles.confirmText}>
        {confirmText}
      </Text>
    </Pressable>
  </View>
)

/**
 * `confirm` may shrink, but not below 100; its text is then cut to one line.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: '#EEEEEE',
    backgroundColor: '#FFFFFF',
  },
  all: {paddingVertical: 4},
  allText: {fontSize: 14, color: '#333333'},
  confirm: {
    flexShrink: 1,
    minWidth: 100,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 4,
    backgroundColor: accent,
  },
  confirmText: {fontSize: 14, fontWeight: '500', color: '#FFFFFF'},
})
