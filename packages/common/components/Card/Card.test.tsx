/*
 * Holds both cards to the same rules for how a line reads and who hears a press, then pins down
 * where they differ: the arrow of a pressable line, and the state label of `CardNew`. Texts are
 * compared as the whole `textContent`, so colons, spaces and separators count too.
 */
import {fireEvent, render, screen} from '@testing-library/react'
import {describe, expect, test, vi} from 'vitest'
import {CardNew} from '../CardNew'
import {Card} from '.'

/**
 * Taken from the clock because a time of the current year is shown without its year, while one of
 * 2020 keeps it.
 */
const year = new Date().getFullYear()
const time = `${year}-03-05 08:09:10`

describe.each([
  ['Card', Card],
  ['CardNew', CardNew],
])('%s', (_, Each) => {
  // `isShow: false` masks each value of a pair on its own, but a missing value stays empty, and a
  // line with a `time` is not masked. `oldTime` on a line does not bring the year back; the next
  // test sets it on the card.
  test.each([
    [{label: '件数', value: 0}, '件数：0'],
    [{label: '金额', value: '3288', isShow: false}, '金额：***'],
    [{label: ['商品', '数量 '], value: ['12', '36']}, '商品：12数量 36'],
    [{label: ['进价', '售价'], value: ['3', '5'], isShow: false}, '进价：***售价***'],
    [{label: ['进价', '售价']}, '进价：售价'],
    [{label: '制单', value: '李娜', time, isShow: false}, '制单：李娜·03-05 08:09:10'],
    [{label: '制单', value: '', time: '2020-03-05 08:09:10'}, '制单：2020-03-05 08:09:10'],
    [{label: '制单', time, oldTime: true}, '制单：03-05 08:09:10'],
  ])('a line of %o reads "%s"', (line, shown) => {
    expect(render(<Each content={[line]} />).container.textContent).toBe(shown)
  })

  test('keeps the year in every line when told to', () => {
    const {container} = render(<Each oldTime content={[{label: '制单', time, oldTime: false}]} />)
    expect(container.textContent).toBe(`制单：${time}`)
  })

  test('a press goes to one handler only: that of the arrow, the line or the card', () => {
    // Every call is logged with its arguments, so a press that also reached a second handler, or
    // passed its event on, would fail the comparison.
    const heard: unknown[][] = []
    const hear =
      (name: string) =>
      (...given: unknown[]) =>
        heard.push([name, ...given])
    // The arrow is asked for by name because `CardNew` draws none for `action` alone.
    const line = {label: '门店', action: hear('action'), outAction: hear('outAction'), IconArrowRightAction: true}
    render(<Each title="DH1" showChecked content={[line, {label: '备注'}]} onPress={hear('card')} />)
    fireEvent.click(screen.getByLabelText('查看'))
    fireEvent.click(screen.getByText('门店：'))
    fireEvent.click(screen.getByText('备注：'))
    fireEvent.click(screen.getByRole('checkbox'))
    expect(heard).toEqual([['action'], ['outAction'], ['card'], ['card']])
  })
})

test('a pressable line of Card has its arrow unasked, one of CardNew has not, and a pair never has', () => {
  const action = vi.fn()
  const content = [
    {label: '门店', action},
    {label: ['甲', '乙'], action, IconArrowRightAction: true},
  ]
  // Counts inside its own container, so the two renders don't mix. `Card` gets 1 from the single
  // line; the pair adds none although it asks for an arrow.
  const arrows = (Each: typeof Card | typeof CardNew) =>
    render(<Each content={content} />).container.querySelectorAll('[aria-label="查看"]').length
  expect([arrows(Card), arrows(CardNew)]).toEqual([1, 0])
})

// The cast lets a state that the types don't know through to the component.
test.each([undefined, 'unknown'])('the state %s looks like "info"', state => {
  render(<CardNew content={[]} state={{state: state as undefined, label: '配送中'}} />)
  expect(screen.getByText('配送中').style.color).toBe('rgb(28, 106, 255)')
})
