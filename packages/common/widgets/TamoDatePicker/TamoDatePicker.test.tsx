/*
 * Renders the picker on a faked route, taps "确定" twice and checks the stored range and how often
 * the screen went back. Cases without `chosen` expect the given range to stay in the store and the
 * screen to stay open.
 */
import {dateFormat} from '@tamo/core/dates'
import {useDateRangeStore} from '@tamo/core/stores'
import {fireEvent, render, screen} from '@testing-library/react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import {TamoDatePicker} from './index'

/**
 * `vi.mock` is moved above the imports, so the function that its factory uses has to be hoisted
 * with it.
 */
const {useProRoute} = vi.hoisted(() => ({useProRoute: vi.fn()}))
vi.mock('@tamo/core/hooks/useProRoute', () => ({useProRoute}))

const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}

test.each([
  {name: 'equal days pass', dateArr: ['2024-05-01', '2024-05-01 23:59:59'], chosen: ['2024-05-01', '2024-05-01']},
  {name: 'no day lies after today', dateArr: ['2024-05-01', '2999-01-01'], chosen: ['2024-05-01', dateFormat()]},
  {name: 'a start after the end stays', dateArr: ['2024-05-02', '2024-05-01']},
  {name: 'what the rule refuses stays', dateArr: ['2024-05-01', '2999-01-01'], rule: () => false},
])('"确定", tapped twice: $name', ({dateArr, rule, chosen}) => {
  let wentBack = 0
  // The first `goBack` takes the focus away, so a second tap that still went back would show as 2.
  const navigation = {isFocused: () => !wentBack, goBack: () => wentBack++}
  useProRoute.mockReturnValue({navigation, route: {params: {dateArr, rule}}})
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <TamoDatePicker />
    </SafeAreaProvider>,
  )
  fireEvent.click(screen.getByText('确定'))
  fireEvent.click(screen.getByText('确定'))
  expect([useDateRangeStore.getState().dateArr, wentBack]).toEqual(chosen ? [chosen, 1] : [dateArr, 0])
})
