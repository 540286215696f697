/*
 * Draws a list of rows from which one can be chosen. A press marks its row at once through
 * `chosen` and then reports the value, label and place to `onChange`. `chosen` starts as the
 * parent's `value` and follows it afterwards through an effect. An empty `field` draws nothing.
 */
import {colors} from '@tamo/theme/constants'
import {entriesIn, placesIn} from '@tamo/theme/entries'
import {useEffect, useState} from 'react'
import {Animated, ScrollView, StyleSheet} from 'react-native'
import {XIcon} from '../XIcon'
import {type ChoiceProps, labelOf} from '../XTagSelect/choice'
import {XText} from '../XText'
import {XTouchOpacity} from '../XTouchOpacity'

type XItemSelectProps<Value> = Omit<ChoiceProps<Value>, 'isMultiple'> & {
  onChange?: (value: Value, label: string, index: number) => void
  fieldName?: string
  canScroll?: boolean
  hasBorder?: boolean
}

export function XItemSelect<Value>({
  field: given,
  value,
  onChange,
  fieldName = 'name',
  fieldValue = 'value',
  canScroll = false,
  hasBorder = true,
}: XItemSelectProps<Value>) {
  const field = entriesIn(given)
  const [chosen, setChosen] = useState(value)
  // This runs only when `value` itself changes. If it stays 1 after a press on 2, row 2 keeps its
  // mark, so a parent can't refuse a choice by rendering the same value again.
  useEffect(() => setChosen(value), [value])
  // The early return has to stay below the hooks, which must run in the same order in every
  // render.
  if (!field.length) return null
  return (
    <ScrollView
      role="radiogroup"
      scrollEnabled={canScroll}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      style={[styles.list, hasBorder && styles.border]}
    >
      {field.map((item, index) => {
        // Values are compared by identity, so an object has to be the very one in `field` to be
        // marked.
        const own = item[fieldValue] as Value
        const label = labelOf(item, fieldName)
        return (
          <XTouchOpacity
            key={index}
            accessibilityRole="radio"
            aria-checked={own === chosen}
            style={[styles.row, index < field.length - 1 && styles.line]}
            onPress={() => {
              setChosen(own)
              // `index` counts within `field`; `placesIn` turns it into the place that is reported
              // for the caller's own list.
              onChange?.(own, label, placesIn(given)[index])
            }}
          >
            <XText primary font999={own !== chosen} numberOfLines={1} style={styles.label}>
              {label}
            </XText>
            {own === chosen && <Mark />}
          </XTouchOpacity>
        )
      })}
    </ScrollView>
  )
}

/**
 * It is mounted together with the choice, so the tick fades in and widens anew on each newly
 * chosen row, and also on the one marked at first.
 */
function Mark() {
  // The lazy initial state keeps one animated value through all renders; a new one each time would
  // start again from 0.
  const [shown] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const appear = Animated.timing(shown, {toValue: 1, duration: 250, useNativeDriver: true})
    appear.start()
    // Stops the animation if the choice moves on before its 250 ms are over.
    return () => appear.stop()
  }, [shown])
  return (
    <Animated.View style={{opacity: shown, transform: [{scaleX: shown}]}}>
      <XIcon name="checked" size={16} color={colors.primary} />
    </Animated.View>
  )
}

/**
 * `flexGrow: 0` undoes the default growth of a `ScrollView`, so the list is no taller than its
 * rows.
 */
const styles = StyleSheet.create({
  list: {width: '100%', flexGrow: 0},
  border: {borderWidth: 0.5, borderColor: colors.bgf4},
  row: {
    height: 35,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 12,
  },
  line: {borderBottomWidth: 0.5, borderBottomColor: colors.bgf4},
  label: {flexShrink: 1},
})
