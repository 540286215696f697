/*
 * Renders hosts, windows and popups into a DOM and checks where each floating thing is drawn, and
 * who gets the back button, the focus and the screen reader. Tests change the page with `rerender`
 * or `act`, then look at whether a text lies in the element with the role of a dialog, or under an
 * inert one. The store belongs to the module and not to a render, so entries shown by hand are
 * closed by id: a later `show` under an id still taken, such as 'question', would be refused.
 */
import {NavigationContext, useNavigation} from '@react-navigation/native'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {type ReactNode, useState} from 'react'
import {AccessibilityInfo, Pressable, Text, TextInput, View} from 'react-native'
import {expect, test, vi} from 'vitest'
import {FloatingHost, floating, ModalWindow, Place, Portal, showToast, UnderPopups} from './index'

declare const phone: {pressBack(): boolean}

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
  // Both hosts were there at `show`, so the root's takes the entry over once the window's has
  // gone: moved, neither lost nor drawn twice.
  expect(screen.getAllByText('已保存')).toHaveLength(1)

  expect(floating.show(<Text>第二个</Text>, {id: 'saved'})).toBe(false)
  act(() => floating.close('saved'))
  expect(screen.queryByText('已保存')).toBeNull()
})

// The window's host isn't among those the toast was shown over. A toast ignores that list and goes
// to the topmost open host each time.
test('a toast comes out above a window that opens after it', () => {
  const {rerender} = render(<App open={false} />)
  act(() => showToast('网络异常'))
  rerender(<App open />)
  expect(screen.getByRole('dialog').contains(screen.getByText('网络异常'))).toBe(true)
})

test('a phone reads toasts out, whatever an application gives for a text', async () => {
  const announce = vi.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
  for (const text of [404, null, <Text key="saved">保存成功</Text>]) act(() => showToast(text as never))
  // The number is told as its digits, null adds nothing, and the element gives the words of its
  // children. The texts are joined after 100 ms, hence the wait; other toasts of that moment may
  // share the string, hence `toContain`.
  await vi.waitFor(() => expect(announce.mock.lastCall?.[0]).toContain('404，保存成功'))
})

test('only the popup on top is read out, and what lies beneath it once it has closed', () => {
  const page = (...popups: string[]) => (
    <>
      <UnderPopups>
        <Text>页面</Text>
      </UnderPopups>
      {popups.map(name => (
        <Portal key={name} onBack={() => {}} beside={name === '筛选'}>
          <Text>{name}</Text>
        </Portal>
      ))}
      <FloatingHost />
    </>
  )
  const {rerender} = render(page())
  // Gives those of the expected texts that have no inert ancestor. `getByText` throws if one isn't
  // drawn at all, so a missing popup can't pass for a silent one.
  const heard = (...popups: string[]) => {
    rerender(page(...popups))
    return ['页面', ...popups].filter(text => !screen.getByText(text).closest('[inert]'))
  }
  // With `beside` a popup takes the back button but doesn't cover, so the page stays readable.
  expect(heard('筛选')).toEqual(['页面', '筛选'])
  expect(heard('门店', '日期')).toEqual(['日期'])
  expect(heard('门店')).toEqual(['门店'])
  expect(heard()).toEqual(['页面'])
})

test('who writes goes on when a popup opens over the field; only a button gets the focus back from one', () => {
  const page = (open: boolean) => (
    <>
      <UnderPopups>
        <TextInput />
        <Pressable role="button" />
      </UnderPopups>
      {open && <Portal onBack={() => {}}>{null}</Portal>}
      <FloatingHost />
    </>
  )
  const {rerender} = render(page(false))
  const focused = () => document.activeElement?.getAttribute('role') ?? document.activeElement?.tagName
  const field = screen.getByRole('textbox')
  const isClosed = () => Boolean(field.closest('[inert]'))
  act(() => field.focus())
  rerender(page(true))
  // The field keeps its focus, and what holds it isn't made inert until the blur below.
  expect([focused(), isClosed()]).toEqual(['INPUT', false])
  act(() => field.blur())
  expect(isClosed()).toBe(true)
  rerender(page(false))
  expect([focused(), isClosed()]).toEqual(['BODY', false])

  act(() => screen.getByRole('button').focus())
  rerender(page(true))
  // A button, unlike the field, loses the focus at once, and gets it back when the popup closes.
  expect([focused(), isClosed()]).toEqual(['BODY', true])
  rerender(page(false))
  expect(focused()).toBe('button')
})

test('what a closing menu opened comes out below it: a toast at once, a dialog when the menu has gone', () => {
  const page = (open: boolean) => (
    <>
      <FloatingHost />
      <ModalWindow animationType="fade" visible={open}>
        <View testID="menu" />
      </ModalWindow>
    </>
  )
  const {rerender} = render(page(true))
  // Both are shown while the menu is still open, so its host is the last of those they were shown
  // over.
  act(() => {
    showToast('已打印')
    floating.show(<Text>确定作废吗</Text>, {id: 'question', layer: 'dialog'})
  })
  rerender(page(false))
  expect(screen.getByRole('dialog').contains(screen.getByText('已打印'))).toBe(false)
  // The menu's host is still listed but no longer open: for a dialog `hostOf` then gives
  // undefined, and no host draws it until that one is removed.
  expect(screen.queryByText('确定作废吗')).toBeNull()

  // The end of the fade is fired by hand, on the menu and on each element around it, since the
  // test doesn't know which of them fades.
  let faded: Element | null = screen.getByTestId('menu')
  while (faded) {
    fireEvent.animationEnd(faded)
    faded = faded.parentElement
  }
  expect(screen.queryByTestId('menu')).toBeNull()
  expect(screen.getByText('确定作废吗')).toBeTruthy()
  act(() => floating.close('question'))
})

test('a question that is asked over a covered window neither waits for it nor goes into it', () => {
  const page = (shown: boolean) => (
    <>
      <FloatingHost />
      <Place shown={shown}>
        <ModalWindow visible>
          <Text>修改数量</Text>
        </ModalWindow>
      </Place>
    </>
  )
  const {rerender} = render(page(false))
  act(() => void floating.show(<Text>确认删除？</Text>, {id: 'question', layer: 'dialog'}))
  expect(screen.getByText('确认删除？')).toBeTruthy()
  // Covered hosts are left out of the list made at `show`, and that list isn't made anew when the
  // window comes into view, so the question stays with the root.
  rerender(page(true))
  expect(screen.getByRole('dialog').contains(screen.getByText('确认删除？'))).toBe(false)
  act(() => floating.close('question'))
})

test('a popup that a window opens with lies in it, and gets the back button first', () => {
  const closed: string[] = []
  render(
    <>
      <FloatingHost />
      <ModalWindow visible onRequestClose={() => closed.push('window')}>
        <Portal onBack={() => closed.push('popup')}>
          <Text>选择日期</Text>
        </Portal>
      </ModalWindow>
    </>,
  )
  expect(screen.getByRole('dialog').contains(screen.getByText('选择日期'))).toBe(true)
  phone.pressBack()
  expect(closed).toEqual(['popup'])
})

test('what lies above the screens navigates as its owner does', () => {
  // The host lies outside this provider, so the button finds `goBack` only because the portal
  // hands its owner's navigation on. `isFocused` must give true, or the content would count as
  // hidden.
  const goBack = vi.fn()
  const Back = () => <Text onPress={useNavigation().goBack}>返回</Text>
  render(
    <>
      <NavigationContext value={{goBack, isFocused: () => true, addListener: () => () => {}} as never}>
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

test('a field above the screens that draws itself at each key is never given the text of before', () => {
  const given: string[] = []
  function Field({text, onChange}: {text: string; onChange: (text: string) => void}) {
    const [, draw] = useState('')
    given.push(text)
    const change = (next: string) => {
      // Its own state makes the field draw at each key, whether or not its owner has answered yet.
      draw(next)
      onChange(next)
    }
    return <TextInput value={text} onChangeText={change} />
  }
  function Page() {
    const [text, setText] = useState('东')
    return (
      <Portal>
        <Portal>
          <Field text={text} onChange={setText} />
        </Portal>
      </Portal>
    )
  }
  render(
    <>
      <Page />
      <FloatingHost />
    </>,
  )
  // Forgets the draws of the mount, which rightly had the old text. From here on a single '东'
  // means the owner's answer came a draw late.
  given.length = 0
  fireEvent.change(screen.getByRole('textbox'), {target: {value: '东门'}})
  expect([...new Set(given)]).toEqual(['东门'])
})

/**
 * Lies outside the component, so every try at drawing fails until the test itself changes it.
 */
let broken = false
function Frail() {
  if (broken) throw new Error('broken')
  return <Text>选择日期</Text>
}

test.each<[string, (open: boolean, close: () => void) => ReactNode]>([
  [
    'a popup',
    (open, close) =>
      open && (
        <Portal onBack={close}>
          <Frail />
        </Portal>
      ),
  ],
  ['a lasting popup', (open, close) => <Portal onBack={open ? close : undefined}>{open && <Frail />}</Portal>],
  ['a window', (open, close) => <ModalWindow visible={open} onRequestClose={close} children={<Frail />} />],
])('%s that throws closes and is told of, and the next opening is a new attempt', (_, draw) => {
  function Page() {
    const [open, setOpen] = useState(false)
    return (
      <>
        <Text onPress={() => setOpen(true)}>打开</Text>
        {draw(open, () => setOpen(false))}
        <FloatingHost />
      </>
    )
  }
  render(<Page />)
  broken = true
  fireEvent.click(screen.getByText('打开'))
  expect(screen.getByRole('alert').textContent).toBe('内容显示失败，请重试')
  expect(phone.pressBack()).toBe(false)
  broken = false
  // Sets `open` to true, which would change nothing had the failure not set it back to false
  // through `close`.
  fireEvent.click(screen.getByText('打开'))
  screen.getByText('选择日期')
})

test('a dialog that throws, or that nothing closes, takes neither the back button nor the place of the next', () => {
  broken = true
  render(
    <>
      <Portal onBack={() => {}}>
        <Frail />
      </Portal>
      <FloatingHost />
    </>,
  )
  act(() => void floating.show(<Frail />, {id: 'question', layer: 'dialog'}))
  // The portal is still mounted, as its `onBack` does nothing, yet it declines the press; the
  // failed question has left its id free.
  expect([phone.pressBack(), floating.isActive('question')]).toEqual([false, false])
})
