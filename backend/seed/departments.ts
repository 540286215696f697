/*
 * Fills a flat list of departments at import, linked by parent_id. Nested loops add parents before
 * their children, and a final loop hangs shifts below the first 800 teams. The list is its own
 * counter, so ids follow the order of insertion.
 */
import type {Organization} from '@tamo/core/requests/endpoints'

const centres = {
  营运: '门店运营 督导 加盟服务',
  采购: '食品采购 非食采购 供应商管理',
  物流: '仓储 运输 调度',
  财务: '核算 资金 税务',
  人力: '招聘 培训 薪酬',
  市场: '品牌 会员 促销',
  拓展: '选址 招商 工程',
  信息: '研发 运维 数据',
  品控: '质检 食品安全 客诉',
  行政: '后勤 法务 审计',
}
const regions = '华南 华东 华中 西南'.split(' ')
const teams = [...'一二三四五六七']

/** 10 centres, 30 departments, 120 offices, 840 teams and 4,000 shifts. */
export const departments: Organization[] = []

function add(name: string, parent?: Organization) {
  // The id comes from the length before the push, so nothing may be removed while the list is
  // filled. Without a parent, parent_id is 0 and level 1. One centre with all below it takes 100
  // ids, so the second starts at 7101.
  const department = {id: 7001 + departments.length, name, parent_id: parent?.id ?? 0, level: (parent?.level ?? 0) + 1}
  departments.push(department)
  return department
}

for (const [field, tasks] of Object.entries(centres)) {
  const centre = add(`${field}中心`)
  for (const task of tasks.split(' ')) {
    const department = add(`${task}部`, centre)
    for (const region of regions) {
      const office = add(`${region}${task}处`, department)
      for (const team of teams) add(`${region}${task}${team}组`, office)
    }
  }
}

// Last in the list, so that the first 1,000 are a whole tree by themselves.
for (const team of departments.filter(({level}) => level === 4).slice(0, 800)) {
  for (const shift of '早班 中班 晚班 夜班 机动班'.split(' ')) add(`${team.name}${shift}`, team)
}
