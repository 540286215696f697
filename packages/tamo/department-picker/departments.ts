/*
 * Builds a fixed list of sample departments once, when the module loads. `add` appends a record
 * and returns it, so that it can be the parent of later ones. Parents therefore stand before their
 * children, and ids run on from 101.
 */
import type {DepartmentRecord} from './records'

const offices = '营运 采购 物流 财务 人力 市场 拓展 信息 品控 行政 法务 审计 客服 会员 电商 加盟 工程 培训 设计 战略'
const cities = '深圳 广州 东莞 佛山 珠海 惠州 长沙 武汉 南昌 福州 厦门 南宁 成都 重庆 杭州 南京 合肥 郑州 西安 昆明'

function samples() {
  const list: DepartmentRecord[] = []
  function add(name: string, parent?: DepartmentRecord) {
    const record = {
      id: 101 + list.length,
      parent_id: parent?.id ?? null,
      name,
      level: (parent?.level ?? 0) + 1,
      company_id: 1001,
      org_id: 1,
      create_time: '2025-03-01 09:00:00',
      update_time: null,
      create_by: '系统管理员',
      update_by: null,
      sequence: list.length + 1,
      areas: null,
      parent_name: parent?.name ?? null,
      leader_user_id: null,
      leader_user_name: null,
      open_limit: false,
    }
    // Id and sequence were read from the length before this push: the first record gets 101 and 1.
    list.push(record)
    return record
  }

  // Taken by position: the first two words of `offices` become the parents used below.
  const [operations, buying] = offices.split(' ').map(office => add(`${office}中心`))
  const deepest = ['门店运营部', '华南运营处', '深圳督导组', '南山片区', '科技园新店开业筹备与陈列标准联合工作小组']
  // Each new record is the parent of the next, from level 2 down to level 6.
  deepest.reduce((parent, name) => add(name, parent), operations)
  for (const goods of '零食 饮料 乳品 烘焙 生鲜 粮油 日化 百货'.split(' ')) add(`${goods}采购部`, buying)
  for (const city of cities.split(' ')) {
    const branch = add(`${city}分公司`)
    for (const task of ['营运', '仓配', '综合']) add(`${city}${task}部`, branch)
  }
  return list
}

/** 113 sample records for trying the picker: 40 at the top, six levels deep. */
export const departments = samples()
