/*
 * Renders popups beside a `FloatingHost` and checks how they close, where the panel lies and which
 * theme its content takes. The host is mounted in every test because the popup hands its content
 * to a portal.
 */
import {FloatingHost} from '@tamo/theme/floating'
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {TamoButton} from '../button'
import {TamoAppProvider, themeObject} from '../theme'
import {TamoPopup} from '.'

const pressBack = () => (window as unknown as {phone: {pressBack: () => boolean}}).phone.pressBack()

test('the overlay and the back button ask the owner to close', async () => {
  const onClose = vi.fn()
  const page = (visible: boolean) => (
    <>
      <TamoPopup visible={visible} onPressOverlay={onClose}>
        <TamoPopup.Header title="选择日期" rightExtra="完成" />
      </TamoPopup>
      <FloatingHost />
    </>
  )
  const {rerender} = render(page(true))
  // With `rightExtra` given, the header draws no close glyph, so this label finds the backdrop.
  fireEvent.click(screen.getByLabelText('关闭'))
  expect(pressBack()).toBe(true)
  // No `onClose` is passed, so the back button falls back to `onPressOverlay`: one call from each.
  expect(onClose).toHaveBeenCalledTimes(2)

  rerender(page(false))
  expect(pressBack()).toBe(false)
  // The content outlives `visible` until the panel has left, hence the wait.
  await vi.waitFor(() => expect(screen.queryByText('选择日期')).toBeNull())
})

test('a panel with a place of its own reaches from there to its side', () => {
  render(
    <>
      <TamoPopup visible testID="panel" style={{top: 100}} />
      <FloatingHost />
    </>,
  )
  const {position, top, bottom} = getComputedStyle(screen.getByTestId('panel'))
  // The popup adds the 0 for its own side, here the bottom, to the `top` it was given.
  expect([position, top, bottom]).toEqual(['absolute', '100px', '0px'])
})

test('an open popup follows the theme of its owner', () => {
  const page = (name: 'orange' | 'green') => (
    <>
      <TamoAppProvider value={{theme: themeObject[name]}}>
        <TamoPopup visible>
          <TamoButton type="ghost">重置</TamoButton>
        </TamoPopup>
      </TamoAppProvider>
      <FloatingHost />
    </>
  )
  const {rerender} = render(page('orange'))
  expect(screen.getByText('重置').style.color).toBe('rgb(248, 116, 40)')
  rerender(page('green'))
  expect(screen.getByText('重置').style.color).toBe('rgb(52, 168, 83)')
})
