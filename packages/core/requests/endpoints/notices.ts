const modules = [
  'BUSINESS_PLAN',
  'STORE_PLAN',
  'POTENTIAL_CLIENT',
  'CLEW',
  'CLIENT_MANAGE',
  'BUILD_TASK',
  'AUDIT',
  'CONSTRUCTION_PROJECT',
  'ORDER_SERVER',
  'ORDER_CLIENT',
  'REVIEW_PLAN',
  'STORE_PLAN_POOL',
  'STORE_PLAN_NEAR',
  'STORE_DISTRIBUTION',
  'STORE_APPLY',
  'INTENT_MONEY',
] as const

/** What a notice is about. */
export type NoticeModule = (typeof modules)[number]

export const ModuleEnum = Object.fromEntries(modules.map(name => [name, name])) as {[Name in NoticeModule]: Name}

export const ModuleIndex = {ModuleName: 'module'} as const
export const RenderType = {NOTICE: 'NOTICE'} as const
export const NoticeType = {STATUS: 'status', FOLLOW: 'follow', REMARK: 'remark'} as const

export const noticeTypeTitleMapper = {status: '跟进状态', follow: '跟进状态', remark: '跟进状态'}

export const moduleNameMapper: Partial<Record<NoticeModule, string>> = {
  BUSINESS_PLAN: '商圈规划',
  STORE_PLAN: '点位规划',
  POTENTIAL_CLIENT: '潜在客户',
  CLEW: '线索管理',
  CLIENT_MANAGE: '客户管理',
  BUILD_TASK: '施工管理',
  AUDIT: '审批任务',
  CONSTRUCTION_PROJECT: '施工项目',
  ORDER_CLIENT: '工单管理',
  ORDER_SERVER: '工单管理',
  REVIEW_PLAN: '复盘报告',
  STORE_PLAN_POOL: '点位线索',
  STORE_PLAN_NEAR: '点位提醒',
  STORE_DISTRIBUTION: '点位规划',
  STORE_APPLY: '建店申请',
}

export type NoticeItem = {
  id: number | string
  module: NoticeModule
  readed?: boolean
  /** Record that the notice is about. */
  business_id?: number | string
  business_name?: string
  /** Screen of the module's remote application. */
  app_path?: string
  title?: string
  content?: string
  memo?: string
  create_time?: string
  create_by?: string
}

const engineering = ['CONSTRUCTION_PROJECT', 'ORDER_CLIENT', 'ORDER_SERVER'] as const

/** Notices of the engineering service have a title and a content in the place of a memo. */
export const isEngineering = (module: NoticeModule): module is (typeof engineering)[number] =>
  engineering.some(name => name === module)
