/*
 * Reads whole cards as text, still and animated, and then the colour and arrow of a comparison
 * line. The cards have no name, so the unit comes first in what is read.
 */
import {TOKEN} from '@tamo/theme/foundation'
import {render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {StatisticCard} from '.'

// 999999 is the last price told in 元; 1000050 makes 100.005 and rounds up to 100.01, while a loss
// of five million keeps its unit.
test.each([
  ['price', 999999, '(元)999,999', '(元)999,999'],
  ['price', '1000000', '(万元)100.00', '(万元)100.00'],
  ['price', 1000050, '(万元)100.01', '(万元)100.01'],
  ['price', 12345.678, '(元)12,345.678', '(元)12,345.678'],
  ['price', -5000000, '(元)-5,000,000', '(元)-5,000,000'],
  ['price', -0.5, '(元)-0.5', '(元)-0.5'],
  ['price', '1234***', '(元)1234***', '(元)1234***'],
  ['price', '1234.**', '(元)1,234.**', '(元)1,234.**'],
  ['percent', '-0.5%', '(件)-0.5%', '(件)-0.5%'],
  ['percent', '-12%', '(件)-12%', '(件)-12%'],
  ['percent', 12, '(件)12', '(件)12%'],
  [undefined, 1234567, '(件)1234567', '(件)1234567'],
  [undefined, '暂无', '(件)暂无', '(件)暂无'],
  [undefined, 0, '(件)0', '(件)0'],
  [undefined, Number.NaN, '(件)--', '(件)--'],
  [undefined, null, '(件)--', '(件)--'],
  [undefined, Number.NEGATIVE_INFINITY, '(件)--', '(件)--'],
  ['price', Number.POSITIVE_INFINITY, '(元)--', '(元)--'],
] as const)('%s %s reads "%s", and "%s" when animated', (type, value, still, animated) => {
  const read = (isAnimate: boolean) =>
    render(<StatisticCard data={{value}} type={type} unit="(件)" isAnimate={isAnimate} />).container.textContent
  // A digit that still rolls would add its band of 0 to 9 to the text, so the animated reading
  // fits only when the rolls are over.
  expect([read(false), read(true)]).toEqual([still, animated])
})

test.each([
  [{value: '-2.1%'}, TOKEN.green_10, 1],
  [{value: '+3%'}, TOKEN.red_10, 1],
  [{value: '0.0%'}, TOKEN.grey_10, 0],
  [{value: '--'}, TOKEN.grey_10, 0],
  [{value: '5%', hasArrow: false}, 'rgba(30,33,38,0.45)', 0],
])('the comparison %o is %s, with %i arrows', (line, color, arrows) => {
  const {container} = render(<StatisticCard data={{value: 1}} footer={[line]} />)
  // The DOM may write a colour in another form than it was given, so the expected one goes through
  // a style too.
  expect(screen.getByText(line.value).style.color).toBe(Object.assign(new Option().style, {color}).color)
  expect(container.querySelectorAll('svg')).toHaveLength(arrows)
})
