/*
 * Draws one month as a grid of weeks in which a day can be chosen. `shown` is the month on view
 * and `chosen` the marked day; they are kept apart so that the arrows can browse without touching
 * or reporting the choice. Both follow `value` when it changes, and a pressed day sets both before
 * `onChange` is called.
 */
import {colors} from '@tamo/theme/constants'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {XIcon} from '../XIcon'
import {XText} from '../XText'
import {XTouchOpacity} from '../XTouchOpacity'
import {type Day, dayOf, type Month, monthAfter, monthOf, weeksOf} from './calendar'

type XDatePickerProps = {
  /** "YYYY-MM-DD"; an empty one changes nothing. */
  value?: string | null
  onChange?: (date: string) => void
}

/**
 * Sunday comes first, as in the rows of `weeksOf`.
 */
const weekdays = [...'日一二三四五六']

export function XDatePicker({value, onChange}: XDatePickerProps) {
  const today = dayOf(new Date())
  const [shown, setShown] = useState<Month>(today)
  // Without a value today starts out marked, though `onChange` hasn't been called for it.
  const [chosen, setChosen] = useState(today.value)
  // It starts undefined, so a value given at the first render is taken over in the same way as a
  // later change.
  const [followed, setFollowed] = useState<typeof value>()
  // Setting state while rendering makes React render again before anything is drawn, so the old
  // month doesn't flash up. `setFollowed` ends the loop. A parent that renders with the same value
  // leaves a browsed month alone.
  if (value !== followed) {
    setFollowed(value)
    if (value) {
      // Cells are matched by their text, so "2024-2-5" turns to its month but marks no day, where
      // "2024-02-05" would.
      setChosen(value)
      setShown(monthOf(value) ?? shown)
    }
  }

  // The day may belong to a neighbouring month; as a `Day` carries its own year and month, showing
  // it turns the page there.
  function press(day: Day) {
    setChosen(day.value)
    setShown(day)
    onChange?.(day.value)
  }

  // Both arrows use the "back" icon, which the style turns round for the next month.
  const arrow = (steps: number) => ({
    name: 'back' as const,
    color: colors.font333,
    // Stepping from the latest month, not the drawn one, lets quick presses add up. One step back
    // from January 2026 gives December 2025.
    onPress: () => setShown(month => monthAfter(month, steps)),
  })

  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        <XIcon {...arrow(-1)} accessibilityLabel="上个月" />
        <XText size16 accessibilityRole="header">{`${shown.year}年${shown.month}月`}</XText>
        <XIcon {...arrow(1)} accessibilityLabel="下个月" style={styles.turned} />
      </View>
      <View style={styles.row}>
        {weekdays.map((name, day) => (
          <View key={name} style={styles.column}>
            <XText size18 orange={day === 0 || day === 6}>
              {name}
            </XText>
          </View>
        ))}
      </View>
      {weeksOf(shown).map((week, place) => (
        <View key={week[0]?.value ?? place} style={[styles.row, styles.week]}>
          {week.map(day => (
            <XTouchOpacity
              key={day.value}
              accessibilityRole="radio"
              aria-label={day.value}
              aria-checked={day.value === chosen}
              style={styles.column}
              onPress={() => press(day)}
            >
              <View style={[styles.circle, day.value === chosen && styles.chosen]}>
                <XText
                  size16
                  white={day.value === chosen}
                  fontd8={day.month !== shown.month}
                  danger={day.value === today.value}
                >
                  {day.date}
                </XText>
              </View>
            </XTouchOpacity>
          ))}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  calendar: {width: '100%', alignItems: 'center', backgroundColor: colors.white},
  header: {flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 15},
  turned: {transform: [{rotate: '180deg'}]},
  row: {width: '100%', flexDirection: 'row', paddingVertical: 5},
  // An empty week keeps its height, so that the arrows of a centred dialog stay under the finger.
  week: {height: 38},
  column: {flex: 1, alignItems: 'center'},
  circle: {width: 28, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 14},
  chosen: {backgroundColor: colors.primary},
})
