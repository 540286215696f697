import {render} from '@testing-library/react'
import {expect, test} from 'vitest'
import {TamoAppProvider, themeObject} from '../theme'
import {TamoBadge, TamoBadgeCommon} from '.'

test.each([
  [{count: 0}, undefined],
  [{count: 0, showZero: true}, '0'],
  [{count: 5, dot: true}, ''],
  [{dot: true, loading: true}, undefined],
  [{count: 1200, max: 5000}, '999+'],
  [{count: 150, max: 100}, '100+'],
  [{count: '07', max: 7}, '7'],
  [{count: '07'}, '07'],
])('%o reads %o', (props, text) => {
  expect(render(<TamoBadgeCommon {...props} />).container.firstChild?.textContent).toBe(text)
})

test.each([
  [TamoBadgeCommon, {status: 'processing'}, 'rgb(211, 27, 27)'],
  [TamoBadgeCommon, {status: 'processing', color: null}, 'rgb(248, 116, 40)'],
  [TamoBadgeCommon, {status: 'success', color: ''}, ''],
  [TamoBadge, {color: 'red'}, 'rgb(26, 106, 255)'],
] as const)('%o with %o is "%s" in the orange theme', (Badge, props, ground) => {
  const {container} = render(
    <TamoAppProvider value={{theme: themeObject.orange}}>
      <Badge count={1} {...props} />
    </TamoAppProvider>,
  )
  expect((container.firstChild as HTMLElement).style.backgroundColor).toBe(ground)
})
