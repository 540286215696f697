import {NavigationContainer} from '@react-navigation/native'
import {render, screen} from '@testing-library/react'
import type {ReactElement} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {expect, test} from 'vitest'
import {SearchRow} from '../blocks/SearchRow'
import {Card} from './Filter/Card'
import {ListBottom} from './ListBottom'
import {PickerItem} from './Picker'
import {SearchFilterHeader} from './SearchFilterHeader'

const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}
const items = {columns: [{items: [{label: '一', value: 1}]}]}

test.each<[string, ReactElement]>([
  ['the bar of totals', <ListBottom rightElement="共 3 单" />],
  ["a picker's header", <PickerItem items={items} head={() => '共 3 单'} />],
  ["a picker's row", <PickerItem items={items} item="共 3 单" />],
  ['the page header', <SearchFilterHeader rightContent="共 3 单" />],
  ["a filter's chip", <Card customRender={() => '共 3 单'} />],
  ["a search list's row", <SearchRow item={{}} rowKey="" label="" options={{renderItemRight: () => '共 3 单'}} />],
])('%s wraps a bare text, which a phone would not draw', (_, control) => {
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer>{control}</NavigationContainer>
    </SafeAreaProvider>,
  )
  // Only texts have a direction.
  expect(screen.getByText('共 3 单').dir).toBe('auto')
})
