import {stores} from './directories'

const citiesByArea = {
  深圳大区: '深圳',
  珠三角大区: '广州 东莞 佛山 珠海 惠州',
  华中大区: '长沙 武汉 南昌 郑州',
  福建大区: '福州 厦门',
  华东大区: '杭州 南京 合肥',
  西南大区: '南宁 成都 重庆 昆明',
  西北大区: '西安',
}

export const areas = Object.entries(citiesByArea).map(([name, cities], index) => ({id: 301 + index, name, cities}))

/** Every so many stores have the label. */
const everyByLabel = {'24小时营业': 7, 旗舰店: 47, 支持外卖: 3, 设有堂食区: 11, 新品试点: 29, 年度标杆店: 101}

export const labels = Object.entries(everyByLabel).map(([name, every], index) => ({id: 401 + index, name, every}))

const otherStates = ['TO_BE_DELIVERED', 'BUILDING', 'TO_BE_OPENED', 'CLOSED', 'CANCELLED', 'TO_BE_CLOSED']

/** Most stores are open, those of the demo people among them. Operating type 0 is the chain's own, 1 a franchise. */
export const groupedStores = stores.map((store, index) => ({
  ...store,
  store_area_id: areas.find(({cities}) => cities.includes(store.store_name.slice(0, 2)))?.id,
  store_label_ids: labels.filter(({every}) => index % every === 0).map(({id}) => id),
  state: otherStates[(index % 19) - 3] ?? 'OPENED',
  management_type: index % 13 < 2 || index % 13 > 9 ? 0 : 1,
}))
