import {expect, test} from 'vitest'
import {applicationFields, applicationsArr} from './catalogue'

test('every screen of the remote applications is registered once', () => {
  const screens = applicationsArr.filter(entry => !entry.hiddenStack).map(entry => entry.route)
  expect({
    entries: applicationsArr.length,
    tiles: applicationsArr.filter(entry => !entry.hiddenMenu).length,
    screens: new Set(screens).size,
    applications: new Set(screens.map(route => route.split('.')[0])).size,
  }).toEqual({entries: 546, tiles: 138, screens: 544, applications: 13})
  expect(screens).toHaveLength(544)
  expect(
    Object.entries(applicationFields)
      .map(([system, entries]) => `${system} ${entries.length}`)
      .join(),
  ).toBe(
    'BPM 1,ERP 183,FSS 5,BMS 22,SMS 29,HRS 4,SCM 49,CRM 68,SDS 100,EMS 18,KMS 0,KWINT 0,TMS 0,FSMS 11,MEM 3,BASE 34,IM 12,MDM 7',
  )
})
