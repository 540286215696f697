import {afterEach, expect, test, vi} from 'vitest'
import {businessDistrict, constants, storePlan} from '.'

afterEach(() => void vi.useRealTimers())

const file = (ref_sub_type: string) => ({ref_sub_type})

test('a business district pairs its ids with the names as they came, and sorts its files', () => {
  const record = businessDistrict.formatRecord({
    id: 7,
    type_ids: [1, 2],
    type_names: ['社区'],
    labels: [{id: 9, name: '地铁'}],
    label_ids: [3],
    label_names: ['学校', '医院'],
    schedule: 'DEVELOPING',
    files: [file('businessHotImgIn'), file('other')],
    competitors: [
      {open_date: '2024-03-18', qualification_material: [], files: [file('STORE_HEAD'), file('other')]},
      null,
      {files: ''},
    ],
  })
  expect(record).toMatchObject({
    id: 7,
    type_ids: [
      {id: 1, name: '社区'},
      {id: 2, name: undefined},
    ],
    type_names: '社区',
    label_ids: [{id: 9, name: '地铁'}],
    label_names: '学校,医院',
    schedule_name: '开发中',
    businessEnviroment: [],
    businessHotImgIn: [file('businessHotImgIn')],
    competitors: [
      {open_date: '2024-03', storeHead: [file('STORE_HEAD')], qualification_material: []},
      {open_date: undefined, storeHead: undefined},
    ],
  })
})

test.each([
  [
    {files: '', competitors: null, competition: null},
    {competitors: [], competition: false, inRoom: [], follow_state_name: ''},
  ],
  [
    {allow_look: 0, store_attributes: 'FLAGSHIP', follow_state: 'SHELVE', sign_type: 'COMPANY'},
    {allow_look: 0, store_attributes_name: '旗舰店', follow_state_name: undefined, sign_type_name: '公司签约'},
  ],
])('the site point %j', (plan, record) => {
  expect(storePlan.formatRecord(plan)).toMatchObject(record)
})

test.each([
  [new Date(2026, 4, 10), '2026-05-08', '2026-04-10', '2026-04-01', '2026-05-31'],
  [new Date(2027, 0, 5), '2027-01-03', '2026-12-06', '2026-12-01', '2027-01-31'],
])('the date ranges read on %o', (now, threeDays, month, firstOfMonths, lastOfMonths) => {
  vi.useFakeTimers({now})
  const {THREE_DAYS, MONTH, THREE_MONTH} = constants.dateTypeValueMapper
  expect([THREE_DAYS[0], MONTH[0]]).toEqual([`${threeDays} 00:00:00`, `${month} 00:00:00`])
  expect(THREE_MONTH).toEqual([`${firstOfMonths} 00:00:00`, `${lastOfMonths} 23:59:59`])
  expect(constants.dateTypeValueMapper.THREE_MONTH).toBe(THREE_MONTH)
})
