/*
 * Tests both check boxes and the group by clicking on their parts and reading `aria-checked` and
 * the reported values. The clicks go to the picture, the caption or the content beside it, since
 * each of these has its own rule on whether it ticks.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {TamoText} from '../text'
import {TamoAppProvider} from '../theme'
import {TamoCheckbox, TamoCheckboxCustom} from '.'

const box = (name?: string) => screen.getByRole('checkbox', {name})
const shown = (name?: string) => box(name).getAttribute('aria-checked')
/**
 * The first child of the box is its icon, whichever renderer drew it.
 */
const picture = () => box().firstElementChild as HTMLElement

test('the picture ticks once and has the colour of the theme; a child that is no text does not tick', () => {
  const onChange = vi.fn()
  render(
    <TamoAppProvider value={{themeName: 'orange'}}>
      <TamoCheckbox activeColor="#1890FF" onChange={onChange}>
        <TamoText>饮料</TamoText>
      </TamoCheckbox>
    </TamoAppProvider>,
  )
  fireEvent.click(screen.getByText('饮料'))
  fireEvent.click(picture())
  // Of the two clicks only the one on the picture counts. It counts once, although both the
  // picture and the box around it have a press handler.
  expect(onChange.mock.calls).toEqual([[true]])
  expect(picture().style.backgroundColor).toBe('rgb(248, 116, 40)')
})

// The number is joined into the text and `false` is dropped, as React does with children.
test.each([TamoCheckbox, TamoCheckboxCustom])('words in pieces make one text, which ticks (%#)', Box => {
  render(<Box>{['已选(', 2, ')', false]}</Box>)
  const text = screen.getByText('已选(2)')
  // Only a text has a direction; words that lie bare in a view crash a phone.
  expect(text.dir).toBe('auto')
  fireEvent.click(text)
  expect(shown()).toBe('true')
})

test('links beside a label are shown, and do not tick', () => {
  const links = ['《用户协议》', '《隐私政策》'].map(name => <TamoText key={name}>{name}</TamoText>)
  const {container} = render(<TamoCheckbox label="已阅读">{[links[0], ' ', links[1]]}</TamoCheckbox>)
  // The blank between the links is not shown; bare in a view it would be a text without a text
  // element.
  expect(container.textContent).toBe('已阅读《用户协议》《隐私政策》')
  fireEvent.click(screen.getByText('《用户协议》'))
  expect(shown()).toBe('false')
})

test('a given value decides, and one that is taken away clears the box', () => {
  const {rerender} = render(<TamoCheckbox label="默认" value={false} />)
  fireEvent.click(screen.getByText('默认'))
  expect(shown()).toBe('false')
  // The box goes from a given value to none, and must not bring back the click made before.
  rerender(<TamoCheckbox label="默认" />)
  expect(shown()).toBe('false')
})

test('a group reports in the order of the ticks, and never a disabled option', () => {
  const onChange = vi.fn()
  const options = [
    {label: '早', value: 0},
    {label: '中', value: 1, disabled: true},
    {label: '晚', value: 2},
  ]
  render(<TamoCheckbox.Group options={options} defaultValue={[2]} onChange={onChange} />)
  for (const name of ['早', '中', '晚']) fireEvent.click(box(name).firstElementChild as HTMLElement)
  // The list starts as [2], so "早" appends 0, "中" is silent, and "晚" takes 2 out again.
  expect(onChange.mock.calls).toEqual([[[2, 0]], [[0]]])
})

// Each row has the props, the calls in their order, and the state shown after one press. The third
// stays "mixed" although the press reports false, and the disabled one reports nothing.
test.each([
  [{checked: false}, ['press', true], 'false'],
  [{defaultChecked: true}, ['press', false], 'false'],
  [{checked: true, indeterminate: true}, ['press', false], 'mixed'],
  [{disabled: true}, [], 'false'],
])('the square box with %o', (props, heard, after) => {
  const calls: unknown[] = []
  render(
    <TamoCheckboxCustom {...props} onPress={() => calls.push('press')} onChange={e => calls.push(e.target.checked)}>
      <TamoText>全选</TamoText>
    </TamoCheckboxCustom>,
  )
  fireEvent.click(screen.getByText('全选'))
  expect([calls, shown()]).toEqual([heard, after])
})
