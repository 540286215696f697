/*
 * Checks the slider through what it shows, tells its owner and says to a screen reader. Presses of
 * the right arrow stand in for dragging, and the last case plays a finger on a phone. Cases with
 * rerender change the owner's props between steps, so the order of steps in them matters.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {Platform, UIManager} from 'react-native'
import {expect, test, vi} from 'vitest'
import {TamoSlide} from '.'

const stepUp = () => fireEvent.keyDown(screen.getAllByRole('slider')[0], {key: 'ArrowRight'})

// The text is the title, the reading and the two ends: "0-350100" is an empty title, then 0-35, 0
// and 100. A value whose shape doesn't fit the mode, such as a pair without range, counts as none,
// and 150 is cut to 100.
test.each([
  [{}, '标题0100'],
  [{title: '', value: 35}, '0-350100'],
  [{range: true, defaultValue: [10, 90], renderLabel: (end: string) => end}, '标题10-90lowhigh'],
  [{range: true, value: 35, renderTitle: ([low]: number[]) => low}, '标题0100'],
  [{value: [20, 60]}, '标题0100'],
  [{range: true, value: []}, '标题0100'],
  [{value: 150}, '标题0-1000100'],
  [{value: 35, min: null, max: null}, '标题0-350100'],
])('%j reads %s', (props, text) => {
  expect(render(<TamoSlide {...(props as object)} />).container.textContent).toBe(text)
})

test('one thumb tells a number', () => {
  const onChange = vi.fn()
  render(<TamoSlide value={35} step={5} onChange={onChange} />)
  stepUp()
  expect(onChange.mock.calls).toEqual([[40]])
})

test('a moved thumb stays until the owner gives other numbers', () => {
  const onChange = vi.fn()
  const {rerender} = render(<TamoSlide range value={[20, 60]} onChange={onChange} />)
  stepUp()
  // A new array with the same content, as an owner that ignores the change would hand back:
  // compared by identity, it would throw the thumb back to 20.
  rerender(<TamoSlide range value={[20, 60]} onChange={onChange} />)
  screen.getByText('21-60')
  rerender(<TamoSlide range value={[80, 100]} onChange={onChange} />)
  stepUp()
  expect(onChange.mock.calls).toEqual([[[21, 60]], [[81, 100]]])
})

test('a value that its owner takes away is gone, each time', () => {
  const {container, rerender} = render(<TamoSlide range value={[20, 60]} />)
  const shown = (props: object) => {
    rerender(<TamoSlide range {...props} />)
    return container.textContent
  }
  // Two rounds, since the value has to be given up again after it has come back.
  for (const _ of '12') {
    expect(shown({value: null})).toBe('标题0100')
    expect(shown({value: [20, 60]})).toBe('标题20-600100')
  }
  // Without a value the default counts, even this late.
  expect(shown({defaultValue: [10, 90]})).toBe('标题10-900100')
})

test('a screen reader hears the value itself, and which one it is', () => {
  render(<TamoSlide range title="车厢温度" min={-20} max={10} step={0.5} value={[-4, 0]} />)
  const thumbs = screen.getAllByRole('slider')
  // The text is -4 itself, not its share of the way from -20 to 10, which would be about 53%.
  expect(thumbs.map(thumb => [thumb.ariaLabel, thumb.getAttribute('aria-valuetext')])).toEqual([
    ['车厢温度 下限', '-4'],
    ['车厢温度 上限', '0'],
  ])
})

test('on a phone a finger finds the slider where a panel has brought it', () => {
  let left = 390
  vi.spyOn(UIManager, 'measure').mockImplementation((_, tell) => tell(0, 0, 200, 48, left, 0))
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('ios')
  const [onChange, onSlidingComplete] = [vi.fn(), vi.fn()]
  render(<TamoSlide value={35} onChange={onChange} onSlidingComplete={onSlidingComplete} />)
  // The slider was drawn at 390 and now lies at 100, so a press at 220 is 120 into a width of 200:
  // 60 of 100.
  left = 100
  fireEvent.mouseDown(screen.getByRole('slider'), {clientX: 220})
  fireEvent.mouseUp(screen.getByRole('slider'), {clientX: 220})
  for (const told of [onChange, onSlidingComplete]) expect(told.mock.calls).toEqual([[60]])
})
