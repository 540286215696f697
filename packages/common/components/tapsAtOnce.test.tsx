/*
 * Checks that two taps in the same moment count as one, first on back arrows and then on menu
 * entries. The pages sit in a real stack under `navigationRef`, and its number of routes tells how
 * many pages were closed. The cases differ in where the back action comes from: the control
 * itself, a handler passed in, a container inside the page, or a page that asks before it closes.
 * The menus are checked by counting calls.
 */
import {
  NavigationContainer,
  NavigationIndependentTree,
  StackActions,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {navigationRef} from '@tamo/core/navigation'
import {sleep} from '@tamo/core/session'
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {TamoNavbar} from '@tamo/tamo/navbar'
import {TamoPopover} from '@tamo/tamo/popover'
import {atFirstTap, FloatingHost, Place} from '@tamo/theme/floating'
import {act, fireEvent, render, screen} from '@testing-library/react'
import type {ReactElement} from 'react'
import {Text} from 'react-native'
import {expect, test, vi} from 'vitest'
import {Header} from './Header'
import {PageWrapper} from './PageWrapper'
import {SearchFilterHeader} from './SearchFilterHeader'
import {XPopover} from './XPopover'

const Stack = createNativeStackNavigator()

/**
 * Both clicks go to the same element, found beforehand, as with a finger that is faster than the
 * next drawing.
 */
const tapTwice = (element: HTMLElement) =>
  allAtOnce(() => {
    fireEvent.click(element)
    fireEvent.click(element)
  })

function Library() {
  const {goBack} = useNavigation()
  return <TamoNavbar onPressBackArrow={goBack} />
}

function Bar() {
  const {goBack} = useNavigation()
  return <Header onBack={goBack} />
}

function Apart() {
  // Taken outside the independent tree, so it closes a page of the outer stack. The inner stack
  // has only its List and nothing to go back to.
  const {goBack} = useNavigation()
  return (
    <NavigationIndependentTree>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="List">{() => <PageWrapper onBack={goBack} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  )
}

/**
 * Returns undefined until the test sets an answer, which counts as a no.
 */
const ask = vi.fn<() => boolean>()
function Unsaved() {
  const navigation = useNavigation()
  // The removal is held back each time. Only after a yes is the same action sent again.
  usePreventRemove(true, ({data}) => {
    if (ask()) navigation.dispatch(data.action)
  })
  return <PageWrapper />
}

test.each([
  ['PageWrapper', () => <PageWrapper />],
  ['SearchFilterHeader', () => <SearchFilterHeader hasInputFilter={false} />],
  ['TamoNavbar', Library],
  ['Header', Bar],
  ['an application with a container of its own', Apart],
  ['a page that asks first', Unsaved],
])('two taps at once on the back arrow close one page: %s', (_, Page) => {
  // Counts the routes of the outer stack, also in the case with a container of its own.
  const open = () => navigationRef.current?.getRootState()?.routes.length
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenLayout={({navigation, children}) => <Place screen={navigation}>{children}</Place>}>
        <Stack.Screen name="Home" component={Text} />
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  // `push` adds a page even if one of that name is on top, so two of them on Home make three
  // routes.
  act(() => navigationRef.current?.dispatch(StackActions.push('Page')))
  act(() => navigationRef.current?.dispatch(StackActions.push('Page')))
  // The pages below may stay mounted with their arrows; the last one belongs to the page on top.
  const tapArrow = () => tapTwice(screen.getAllByLabelText('返回').at(-1) as HTMLElement)
  // While the answer is no, the double tap closes nothing. The loop below then shows that the
  // refused taps don't block later ones.
  if (Page === Unsaved) {
    tapArrow()
    expect(open()).toBe(3)
    ask.mockReturnValue(true)
  }
  // If both taps counted, the first round would leave 1 instead of 2. The second round shows that
  // the arrow works again on the page beneath.
  for (const left of [2, 1]) {
    tapArrow()
    expect(open()).toBe(left)
  }
})

test.each<[string, (act: () => void) => ReactElement]>([
  ['XPopover', act => <XPopover btn={<Text>更多</Text>} field={[{text: '作废', onPress: act}]} />],
  [
    'TamoPopover',
    act => (
      <TamoPopover
        content={
          <TamoPopover.Text>
            <Text>作废</Text>
          </TamoPopover.Text>
        }
        onSelect={act}
      >
        <Text>更多</Text>
      </TamoPopover>
    ),
  ],
])('two taps at once on an entry of %s count as one, also where it sees to that itself', async (_, menu) => {
  const [told, inside] = [vi.fn(), vi.fn()]
  // `told` counts how often the menu calls its handler, `inside` how often a guard within that
  // handler lets it through. Both must rise by one: the menu's own guard may not use up the tap
  // for the inner one.
  const control = menu(() => {
    told()
    atFirstTap(inside)
  })
  render(
    <>
      {control}
      <FloatingHost />
    </>,
  )
  for (const times of [1, 2]) {
    // Real time passes here, so that the tap that opens the menu isn't taken for a second tap of
    // the round before.
    await act(() => sleep(400))
    fireEvent.click(screen.getByText('更多'))
    tapTwice(await screen.findByText('作废'))
    expect([told, inside].map(({mock}) => mock.calls.length)).toEqual([times, times])
  }
})
