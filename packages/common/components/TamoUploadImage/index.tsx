/*
 * Draws a bottom sheet with one row for each entry that `entriesOf` derives from the props and,
 * below a gap, a row that cancels. A press on an entry goes to the function from `usePick`, which
 * reads the same props and hands the picked files to the callbacks in them. A finished pick leaves
 * the sheet open: its visibility belongs to the owner, who hears of a wish to close through
 * `setVisible`.
 */
import {colors} from '@tamo/theme/constants'
import {Pressable, ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native'
import {BottomUp} from '../BottomUp'
import {type EntrySettings, entriesOf, type PickEntry} from './entries'
import {type PickProps, usePick} from './usePick'

export type {PickEntry} from './entries'
export {handleOpenCameraError} from './handleOpenCameraError'

export type TamoUploadImageProps = PickProps &
  EntrySettings & {
    setVisible?: (visible: boolean) => void
    containerStyle?: StyleProp<ViewStyle>
    /** Callers give it; the folder offers all files. */
    fileType?: unknown
  }

/**
 * Used by both the row style and the sheet's height, which must agree.
 */
const rowHeight = 40

/** Offers the sources of a file and only picks. Its owner checks and uploads the file, and closes the sheet. */
export function TamoUploadImage(props: TamoUploadImageProps) {
  const {visible, setVisible, containerStyle} = props
  const entries = entriesOf(props)
  const pick = usePick(props)
  const close = () => setVisible?.(false)

  // The 90 holds the padding of 12, the gap of 8 and the cancel row of 50, with 20 to spare: three
  // entries give 3 * 40 + 90 = 210.
  return (
    <BottomUp
      isVisible={visible}
      onBackdropPress={close}
      bottomHeight={entries.length * rowHeight + 90}
      boxStyle={[styles.box, containerStyle]}
    >
      <ScrollView bounces={false}>
        {entries.map((entry, place) => (
          <EntryRow key={place} {...entry} style={place > 0 && styles.line} onPress={() => pick(entry)} />
        ))}
      </ScrollView>
      <View style={styles.gap} />
      <EntryRow label="取消" style={styles.cancel} onPress={close} />
    </BottomUp>
  )
}

type EntryRowProps = Omit<PickEntry, 'value'> & {style: StyleProp<ViewStyle>; onPress: () => void}

/**
 * A disabled entry is only greyed. It still takes presses, because `usePick` answers them with a
 * notice.
 */
function EntryRow({label, subLabel, disabled, style, onPress}: EntryRowProps) {
  return (
    <Pressable role="menuitem" onPress={onPress} style={({pressed}) => [styles.row, style, pressed && styles.pressed]}>
      <Text style={[styles.label, disabled && styles.grey]} numberOfLines={1}>
        {label}
        {subLabel ? <Text style={[styles.subLabel, styles.grey]}>{`  ${subLabel}`}</Text> : null}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: {paddingHorizontal: 0, paddingTop: 12},
  row: {height: rowHeight, paddingHorizontal: 16, justifyContent: 'center'},
  line: {borderTopWidth: 0.5, borderTopColor: colors.lineGrey},
  pressed: {backgroundColor: colors.greyBg},
  label: {fontSize: 15, color: colors.black, textAlign: 'center'},
  subLabel: {fontSize: 12},
  grey: {color: colors.textGrey},
  gap: {height: 8, backgroundColor: colors.greyBg},
  cancel: {height: 50},
})
