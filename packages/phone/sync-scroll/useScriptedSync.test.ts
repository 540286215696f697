/*
 * Drives `useScriptedSync` without real lists: fake refs write down each `scrollTo`, and made-up
 * events play what the lists report. Each row of the table gives the reports in order and then the
 * moves they should cause; a report without a move was taken for an echo.
 */
import {renderHook} from '@testing-library/react'
import {expect, test} from 'vitest'
import {useScriptedSync} from './useScriptedSync'

// What the lists report, and where they are sent for it. The main list ends at 1000, the other at 985.
test.each([
  ['either list leads', 'main 50, slide 50, slide 80, main 80, slide 50', 'slide 50, main 80, main 50'],
  ['late echoes', 'main 50, main 90, main 140, slide 50, slide 140, slide 140', 'slide 50, slide 90, slide 140'],
  ['a rounded echo', 'main 50.4, main 90, slide 50', 'slide 50.4, slide 90'],
  ['the echo of a list that ends earlier', 'main 1000, slide 985', 'slide 1000'],
  ['a list that repeats its place after the other took over', 'main 50, slide 70, main 50', 'slide 50, main 70'],
  ['back to the top', 'main 50, slide 50, slide 0', 'slide 50, main 0'],
])('%s', (_, reports, expected) => {
  const sent: string[] = []
  const lists = renderHook(() => useScriptedSync(() => {})).result.current
  for (const name of ['main', 'slide'] as const) {
    lists[name].ref.current = {scrollTo: ({y}: {y: number}) => sent.push(`${name} ${y}`)} as never
  }
  for (const report of reports.split(', ')) {
    const [name, y] = report.split(' ') as ['main' | 'slide', string]
    // With 1500 of content, 1500 - 500 ends the main list at 1000 and 1500 - 515 the other at 985.
    // So a slide sent to 1000 may answer 985 and still count as an echo.
    const layoutMeasurement = {height: name === 'main' ? 500 : 515}
    const nativeEvent = {contentOffset: {y: Number(y)}, contentSize: {height: 1500}, layoutMeasurement}
    lists[name].onScroll?.({nativeEvent} as never)
  }
  expect(sent.join(', ')).toBe(expected)
})

test('tells the offset of a list that is pushed back by losing rows', () => {
  let told = -1
  const {main} = renderHook(() => useScriptedSync(offset => (told = offset))).result.current
  // At 20000 the list leads, and that becomes its one known offset. Then the content is 600 high,
  // so the furthest place is 600 - 500 = 100: the report passes for an echo of 20000, and is told
  // because no other offset is pending.
  for (const y of [20_000, 100]) {
    const nativeEvent = {contentOffset: {y}, contentSize: {height: y + 500}, layoutMeasurement: {height: 500}}
    main.onScroll?.({nativeEvent} as never)
  }
  expect(told).toBe(100)
})
