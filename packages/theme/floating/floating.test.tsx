import {NavigationContext, useNavigation} from '@react-navigation/native'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {Text, View} from 'react-native'
import {expect, test, vi} from 'vitest'
import {FloatingHost, floating, ModalWindow, Portal, showToast} from './index'

const App = ({open}: {open: boolean}) => (
  <>
    <FloatingHost />
    <ModalWindow visible={open}>
      <View testID="window" />
    </ModalWindow>
  </>
)

test('what is shown while a window is open lies in that window, and outlives it', () => {
  const {rerender} = render(<App open />)
  act(() => void floating.show(<Text>已保存</Text>, {id: 'saved'}))
  expect(screen.getByRole('dialog').contains(screen.getByText('已保存'))).toBe(true)

  rerender(<App open={false} />)
  expect(screen.queryByTestId('window')).toBeNull()
  expect(screen.getAllByText('已保存')).toHaveLength(1)

  expect(floating.show(<Text>第二个</Text>, {id: 'saved'})).toBe(false)
  act(() => floating.close('saved'))
  expect(screen.queryByText('已保存')).toBeNull()
})

test('a toast comes out above a window that opens after it', () => {
  const {rerender} = render(<App open={false} />)
  act(() => showToast('网络异常'))
  rerender(<App open />)
  expect(screen.getByRole('dialog').contains(screen.getByText('网络异常'))).toBe(true)
})

test('what lies above the screens navigates as its owner does', () => {
  const goBack = vi.fn()
  const Back = () => <Text onPress={useNavigation().goBack}>返回</Text>
  render(
    <>
      <NavigationContext value={{goBack} as never}>
        <Portal>
          <Back />
        </Portal>
      </NavigationContext>
      <FloatingHost />
    </>,
  )
  fireEvent.click(screen.getByText('返回'))
  expect(goBack).toHaveBeenCalledOnce()
})
