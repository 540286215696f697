/*
 * Checks that a module which throws leaves the rest of the home page standing, and that an entry
 * which is unknown or not allowed draws no module. The registry gets a module of its own for this,
 * frail, which throws as long as broken is true.
 */
import {NavigationContainer} from '@react-navigation/native'
import type {HomeModuleEntry} from '@tamo/core/stores'
import {fireEvent, render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {expect, test} from 'vitest'
import {CustomView} from './CustomView'
import {homeModuleRegistry} from './homeModuleRegistry'

let broken = true
homeModuleRegistry.set('frail', ({customerData}) => {
  if (broken) throw new Error('broken')
  return <Text>{`内容${Object.keys(customerData).length}`}</Text>
})

const show = (entry: object) =>
  render(
    <NavigationContainer>
      <CustomView
        loading={false}
        scrollY={0}
        customModule={[{key: 'frail', label: '消息', ...entry} as HomeModuleEntry]}
      />
    </NavigationContainer>,
  ).container

test('a module that throws spoils only its slot, and can be tried again', () => {
  expect(show({customerData: null}).textContent).toMatch(/消息加载失败.*布局调整/)
  // Mended before the press, so the retry succeeds. The 0 also shows that a customerData of null
  // reaches the module as an empty object.
  broken = false
  fireEvent.click(screen.getByText('重试'))
  screen.getByText('内容0')
})

test.each([
  [{key: 'unknown'}, /^unknown not impl/],
  [{auth: () => false}, /^.布局调整$/],
  [{auth: ['客户管理', '查询']}, /^.布局调整$/],
])('%o is not drawn', (entry, text) => {
  expect(show(entry).textContent).toMatch(text)
})
