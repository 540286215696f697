import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {TamoButton, TamoButtonGroup} from '.'

test.each([
  ['ready', {}, 1],
  ['disabled', {disabled: true}, 0],
  ['loading', {loading: true}, 0],
])('a %s button', (_, props, presses) => {
  const onPress = vi.fn()
  render(
    <TamoButton {...props} onPress={onPress}>
      确定({2})
    </TamoButton>,
  )
  fireEvent.click(screen.getByText('确定(2)'))
  expect(onPress).toHaveBeenCalledTimes(presses)
})

test('a text beside an icon is a label too', () => {
  render(
    <TamoButton type="primary">
      <i />
      扫一扫
    </TamoButton>,
  )
  expect(screen.getByText('扫一扫').style.color).toBe('rgb(255, 255, 255)')
})

test('settings of a button in the group replace those of the group, all but the type of the confirm button', () => {
  const group = vi.fn()
  const own = vi.fn()
  render(
    <TamoButtonGroup
      onCancel={group}
      onOk={group}
      cancelConfig={{onPress: own, content: ''}}
      oKConfig={{type: 'ghost'}}
    />,
  )
  fireEvent.click(screen.getByText('取消'))
  expect(own).toHaveBeenCalledOnce()
  expect(group).not.toHaveBeenCalled()
  expect(getComputedStyle(screen.getByText('确认')).color).toBe('rgb(255, 255, 255)')
})
