/*
 * Makes the list of notices, the rights that go with their modules and the records they open. Two
 * helpers build the two shapes of notice, a list puts them in order, and a final map gives each
 * its id and time by position. Rights start as a copy of the imported mapper, with four modules
 * overridden. Several notices may lead to one record, as two do to 5201.
 */
import {moduleNameMapper, type NoticeItem, type NoticeModule} from '@tamo/core/requests/endpoints/notices'

/**
 * The id is left out because position decides it later. The refused mark is spread into the
 * exported notices along with the other fields.
 */
type Notice = Omit<NoticeItem, 'id'> & {
  /** The service lets nobody open it. */
  refused?: boolean
}

/**
 * These notices carry a title and content, while those from site() have a business_name and a
 * memo.
 */
const engineering = (module: NoticeModule, business_id: number, title: string, content: string): Notice => ({
  module,
  business_id,
  title,
  content,
  create_by: '刘工',
})

/**
 * Without an app_path the field is undefined, so a reader must be ready for a notice that names no
 * screen.
 */
const site = (module: NoticeModule, business_id: number, name: string, memo: string, app_path?: string): Notice => ({
  module,
  business_id,
  business_name: name,
  memo,
  app_path,
  create_by: '系统',
})

/**
 * The order matters: ids and times both fall from top to bottom. An entry put in the middle shifts
 * the id and time of those below it.
 */
const newestFirst: Notice[] = [
  engineering('ORDER_CLIENT', 8102, '工单已完成', '福田中心店灯箱已更换，请确认费用'),
  site('STORE_PLAN', 5201, '宝安体育中心南门', '点位已通过评审', 'PointPlanDetail'),
  {...site('STORE_PLAN', 5203, '广州天河北路', '点位已转交其他区域', 'PointPlanDetail'), refused: true},
  site('CLEW', 5301, '黄先生', '线索已分配给您，请在 24 小时内跟进', 'ClueBusinessDetail'),
  site('AUDIT', 5401, '建店申请 2026-118', '等待您审批', 'OA_H5_PAGE'),
  site('BUSINESS_PLAN', 5101, '前海湾商圈', '商圈已进入开发阶段', 'BusinessDistrictDetail'),
  engineering('ORDER_SERVER', 8101, '您有新的工单', '南山科技园店冷柜不制冷，请尽快上门'),
  engineering('CONSTRUCTION_PROJECT', 8201, '施工项目已开工', '宝安体育中心店预计 25 天后完工'),
  site('POTENTIAL_CLIENT', 5501, '林女士', '已有 7 天没有跟进', 'PotentialClientDetail'),
  site('CLIENT_MANAGE', 5502, '王建国', '加盟合同将在 30 天后到期'),
  site('BUILD_TASK', 5601, '深圳宝安体育中心店', '任务已变为待施工'),
  site('REVIEW_PLAN', 5701, '深圳罗湖东门店', '开业满三个月，请填写复盘报告', 'PointApplyAddReviewReport'),
  site('STORE_PLAN_POOL', 5801, '龙华壹方天地 B 区', '有新的点位线索待分配', 'poolDetail'),
  site('STORE_PLAN_NEAR', 5201, '宝安体育中心南门', '500 米内新增了一个点位', 'PointPlanList'),
  site('STORE_DISTRIBUTION', 5202, '西丽地铁站 C 口', '点位已分配给您', 'PointPlanDetail'),
  site('STORE_APPLY', 5401, '深圳宝安体育中心店', '申请已提交'),
  site('INTENT_MONEY', 5901, '林女士', '意向金 20,000 元已到账'),
  site('POTENTIAL_CLIENT', 5503, '赵先生', '已转为意向客户'),
  site('CLEW', 5302, '吴女士', '线索已转入潜在客户池'),
  site('CLEW', 5399, '何先生', '线索已被撤回', 'CluePoolDetail'),
]

/** The right of those whom a notice concerns, also where opening it asks for none. */
export const rightFor: typeof moduleNameMapper = {
  ...moduleNameMapper,
  ORDER_CLIENT: '工单管理/发起工单',
  REVIEW_PLAN: '建店申请',
  STORE_PLAN_NEAR: '点位规划',
  INTENT_MONEY: '客户管理',
}

const hoursApart = 31

/**
 * The first notice has id 6100 and the time 2026-12-20 16:20:00; the next has 6099 and 31 hours
 * less, 2026-12-19 09:20:00. Month 11 is December, as months count from 0. Date.UTC and
 * toISOString both work in UTC, so the text doesn't depend on the time zone of the machine.
 */
export const notices = newestFirst.map((notice, place) => ({
  ...notice,
  id: 6100 - place,
  create_time: new Date(Date.UTC(2026, 11, 20, 16, 20) - place * hoursApart * 3_600_000)
    .toISOString()
    .slice(0, 19)
    .replace('T', ' '),
}))

/** Records that the notices lead to; the withdrawn clue has none. */
export const businessRecords = [
  {
    id: 5101,
    name: '前海湾商圈',
    schedule: 'DEVELOPING',
    type_ids: [1, 2],
    type_names: ['写字楼', '社区'],
    label_ids: [11, 12],
    label_names: ['地铁口', '新区'],
  },
  {id: 5201, name: '宝安体育中心南门', address: '深圳市宝安区新湖路', area: 68, state: 'AUDITED'},
  {id: 5202, name: '西丽地铁站 C 口', area: 52, follow_state: 'FOLLOW', store_attributes: 'FLAGSHIP'},
  {id: 5301, name: '黄先生', tel: '13922220001', city: '深圳', state: 'FOLLOW'},
  {id: 5401, name: '建店申请 2026-118', store_name: '深圳宝安体育中心店', state: 'INIT'},
  {id: 5502, name: '王建国', tel: '13911110002', city: '深圳'},
  {id: 5601, name: '深圳宝安体育中心店', state: 'INIT'},
  {id: 5901, client_name: '林女士', money: 20000},
]
