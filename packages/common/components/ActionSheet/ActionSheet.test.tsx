/*
 * Checks the height sums behind the sheets with plain numbers, then takes one action sheet through
 * opening, choosing and opening again. The second test plays the owner of `open` and logs both
 * callbacks in one list, so that their order shows.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {expect, test} from 'vitest'
import {sheetHeight} from '../BottomUp/height'
import {percentOfRows} from './height'
import {ActionSheet} from './index'

test('a sheet is as high as asked for, or as its rows need, and leaves some of the window free', () => {
  // 0.95 of 800 would be 760, but 128 stay free, hence 672, also for the asked 1000. A height of 0
  // counts as none, so the share of 0.5 gives 400.
  expect([
    sheetHeight(800, 0.8),
    sheetHeight(800, 0.95),
    sheetHeight(800, 0.8, 1000),
    sheetHeight(800, 0.5, 0),
  ]).toEqual([640, 672, 672, 400])
  // (3 * 49 + 65 + 34) / 812 is 0.303; a header adds 14 and makes it 0.3202.
  expect([percentOfRows(3, true, 34, 812), percentOfRows(3, false, 34, 812)]).toEqual([0.303, 0.3202])
})

test('the owner hears of the choice, then of the closing, and can open it again', () => {
  const told: string[] = []
  const draw = (open: boolean) => (
    <SafeAreaProvider
      initialMetrics={{frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}}
    >
      <ActionSheet
        disabled
        open={open}
        lists={[{label: '拍照', value: 1}]}
        onChange={({value}) => told.push(`chose ${value}`)}
        onClose={() => told.push('closed')}
      >
        <Text>上传</Text>
      </ActionSheet>
    </SafeAreaProvider>
  )
  const {rerender} = render(draw(false))
  // `disabled` stops the trigger, yet `open` below still works.
  fireEvent.click(screen.getByText('上传'))
  expect(screen.queryByText('拍照')).toBeNull()

  rerender(draw(true))
  fireEvent.click(screen.getByText('拍照'))
  expect(told).toEqual(['chose 1', 'closed'])
  expect(screen.queryByText('拍照')).toBeNull()

  // `open` stayed true after the choice, and the sheet follows only its changes, so it has to pass
  // through false.
  rerender(draw(false))
  rerender(draw(true))
  expect(screen.getByText('拍照')).toBeTruthy()
})
