/*
 * Shows a row with a title and a date, and a sheet to pick another. The date stays with the
 * caller: a pick goes out through `setValue` and comes back as `value`. Who keeps the sheet's
 * visibility depends on `isKitPicker`: this component's own state if it is set, else the caller
 * through `open` and `setOpen`.
 */
import {cs} from '@tamo/common/styles'
import {dateFormat} from '@tamo/core/dates'
import {colors} from '@tamo/theme/constants'
import {useState} from 'react'
import {Pressable, StyleSheet, Text} from 'react-native'
import {DateSheet} from '../../blocks/DateSheet'
import {XIcon} from '../XIcon'

type DateSelectProps = {
  title?: string
  value?: string
  setValue?: (date: string) => void
  open?: boolean
  setOpen?: (open: boolean) => void
  disabled?: boolean
  /** The title of the sheet. */
  placeholder?: string
  /** "datetime" gives "YYYY-MM-DD HH:mm:ss". */
  mode?: 'date' | 'datetime'
  minimumDate?: Date
  /** No effect: the sheet is light under every theme. */
  theme?: string
  /** The row opens its sheet by itself, at `value`, and offers days only. */
  isKitPicker?: boolean
}

/** A labelled date that its caller keeps. */
export function DateSelect({
  title = '选择日期',
  value,
  setValue,
  open,
  setOpen,
  disabled = false,
  placeholder = '请选择日期',
  mode = 'date',
  minimumDate,
  isKitPicker = false,
}: DateSelectProps) {
  // `Date.now` is passed uncalled, so React runs it once, on mount, and the sheet gets the same
  // start on each render.
  const [firstShown] = useState(Date.now)
  const [kitOpen, setKitOpen] = useState(false)
  // Without `isKitPicker` and without `setOpen`, a press on the row does nothing.
  const show = isKitPicker ? setKitOpen : setOpen

  // Completes a pick to the "datetime" form. The ordinary sheet gives the minutes, so "2024-06-02
  // 08:30" gets ":00". The kit one gives a day only and keeps the time of `value`: "2024-06-02"
  // picked over "2024-05-01 08:30:15" becomes "2024-06-02 08:30:15".
  function withSeconds(picked: string) {
    if (!isKitPicker) return `${picked}:00`
    return `${picked} ${dateFormat(value, 'HH:mm:ss') || dateFormat(undefined, 'HH:mm:ss')}`
  }

  return (
    <>
      <Pressable role="button" style={styles.row} disabled={disabled} onPress={() => show?.(true)}>
        <Text numberOfLines={1} style={[cs.fz14, cs.black, styles.title]}>
          {title}
        </Text>
        <Text style={[cs.fz14, disabled ? cs.second : cs.black]}>{value}</Text>
        <XIcon name="iconleft" size={16} color={colors.font666} />
      </Pressable>
      <DateSheet
        visible={isKitPicker ? kitOpen : open}
        title={placeholder}
        start={isKitPicker ? value : firstShown}
        withTime={mode === 'datetime' && !isKitPicker}
        minimumDate={minimumDate}
        onCancel={() => show?.(false)}
        onConfirm={picked => {
          // Cancelling only hides the sheet; `setValue` is called on this path alone.
          show?.(false)
          setValue?.(mode === 'datetime' ? withSeconds(picked) : picked)
        }}
      />
    </>
  )
}

const styles = StyleSheet.create({
  row: {height: 40, flexDirection: 'row', alignItems: 'center', gap: 4, borderBottomWidth: 1, borderColor: '#F0F0F0'},
  title: {flex: 1},
})
