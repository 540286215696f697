/*
 * Builds a flat list of companies, regions, districts and stores at import, linked by parent_id.
 * The loops go depth first, so a parent stands before its children.
 */
import type {Organization} from '@tamo/core/requests/endpoints'

const provinces = {
  广东: '深圳 广州 东莞',
  湖南: '长沙 株洲 衡阳',
  湖北: '武汉 宜昌 襄阳',
  福建: '福州 厦门 泉州',
  江西: '南昌 赣州 九江',
  浙江: '杭州 宁波 温州',
  江苏: '南京 苏州 无锡',
  四川: '成都 绵阳 宜宾',
  河南: '郑州 洛阳 开封',
  云南: '昆明 大理 西双版纳傣族自治州景洪',
}
const quarters = '城东 城南 城西 城北'.split(' ')
const streets = '人民路 解放路 中山路 建设路 和平路 文化路 滨江路'.split(' ')

/** 10 companies, 30 regions, 120 districts and 840 stores. */
export const organizations: (Organization & {code: string})[] = []

function add(name: string, parent?: Organization) {
  // Taken before the push, so the ids run from 5001 to 6000 without gaps. A company and all below
  // it take 100 of them: 广东 is 5001 and 湖南 5101. The code repeats the id, as in ORG5001.
  const id = 5001 + organizations.length
  const organization = {id, name, code: `ORG${id}`, parent_id: parent?.id ?? 0, level: (parent?.level ?? 0) + 1}
  organizations.push(organization)
  return organization
}

for (const [province, cities] of Object.entries(provinces)) {
  const company = add(`${province}分公司`)
  for (const city of cities.split(' ')) {
    const region = add(`${city}大区`, company)
    for (const quarter of quarters) {
      const district = add(`${city}${quarter}片区`, region)
      for (const street of streets) add(`${city}${quarter}${street}店`, district)
    }
  }
}
