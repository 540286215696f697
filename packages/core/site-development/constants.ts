import {rangeNow} from '@tamo/core/dates'

export {DevelopStatus, developStatusNameMapper} from './businessDistrict'
export {BusinessDistrictIndex} from './fieldKeys'
export {CompetitorModel, defaultItem} from './samples'

/** How far the audit of a plan has come. */
export const Status = {
  INIT_PRE: 'INIT_PRE',
  INIT: 'INIT',
  FIRST_AUDIT: 'FIRST_AUDIT',
  SECOND_AUDIT: 'SECOND_AUDIT',
  REJECT: 'REJECT',
} as const

export const listTabTypeNameMapper: Record<string, string> = {
  INIT: '待评估',
  FIRST_AUDIT: '初评通过',
  SECOND_AUDIT: '复评通过',
  REJECT: '否决',
  INIT_PRE: '制单',
}

/** The time and the date at which a plan came there. */
export const sequenceStatusMapper: Record<string, string> = {
  INIT: 'create_time',
  FIRST_AUDIT: 'first_audit_time',
  SECOND_AUDIT: 'second_audit_time',
  REJECT: 'reject_time',
}
export const keyStatusMapper: Record<string, string> = {
  INIT: 'create_date',
  FIRST_AUDIT: 'first_audit_date',
  SECOND_AUDIT: 'second_audit_date',
  REJECT: 'reject_date',
}

/** What can be done with a plan. */
export const ButtonType = {
  SAVE: 'save',
  COMMIT: 'commit',
  START_APPLY: 'START_APPLY',
  EDIT: 'edit',
  FIRST_AUDIT: 'fisrt_audit',
  SECOND_AUDIT: 'second_audit',
  REJECT: 'reject',
  DELETE: 'delete',
  REOPEN: 'reopen',
  REVERT_AUDIT: 'REVERT_AUDIT',
  START_APPLY_SUBMIT: 'START_APPLY_SUBMIT',
  OA_PASS: 'OA_PASS',
  OA_REJECT: 'OA_REJECT',
} as const

export const buttonNameMapper: Record<string, string> = {
  reject: '否决',
  save: '保存',
  fisrt_audit: '初评通过',
  commit: '保存',
  second_audit: '复评通过',
  delete: '删除',
  START_APPLY: '发起审批',
  reopen: '重新打开',
  edit: '编辑',
  REVERT_AUDIT: '撤销审批',
  START_APPLY_SUBMIT: '提交',
  OA_PASS: '通过',
  OA_REJECT: '拒绝',
}

/** More states than a site point shows. */
export const Follow_State = {
  INIT: 'INIT',
  CLOSE: 'CLOSE',
  FINISH: 'FINISH',
  FOLLOW: 'FOLLOW',
  SHELVE: 'SHELVE',
  SUSTAIN: 'SUSTAIN',
} as const

export const followStateNameMapper: Record<string, string> = {
  INIT: '待分配',
  FOLLOW: '跟进中',
  SHELVE: '暂搁置',
  FINISH: '完成',
  SUSTAIN: '持续跟进',
  CLOSE: '关闭',
}

/** Kinds of the files of a business district. */
export const FileType = {BUSIENSS_ENV: 'businessEnviroment', BUSIENSS_HOT: 'businessHotImgIn'} as const

export const BusinessType = {TYPE: 'TYPE', LEVEL: 'LEVEL', STRUCTURE: 'STRUCTURE', LABEL: 'LABEL'} as const

export const ModuleType = {BUSINESS: 'BUSINESS', STORE: 'STORE'} as const

export const DetailTab = {BUSINESS_DISTRICT: 'businessDistrict', POINT_PLAN: 'pointPlan'} as const

export const detailTabNameMapper: Record<string, string> = {businessDistrict: '商圈信息', pointPlan: '商圈规划'}

export const PointDetailTab = {FOLLOW_UP_RECORD: 'followUpRecord', GLANCE_RECORD: 'glanceRecord'} as const

export const pointDetailTabNameMapper: Record<string, string> = {followUpRecord: '跟进记录', glanceRecord: '带看记录'}

export const OtherInfoMenuType = {
  POINT_PLAN: 'pointPlan',
  AUDIT: 'audit',
  UPDATE_RECORD: 'updateRecord',
  FOLLOW_RECORD: 'followRecord',
  TRANSFER_LOG: 'transferLog',
  AUDIT_LOG: 'auditLog',
} as const

export const otherInfoMenuTypeNameMapper: Record<string, string> = {
  pointPlan: '点位规划',
  audit: '审批状态',
  updateRecord: '修改记录',
  transferLog: '转交记录',
  followRecord: '跟进记录',
  auditLog: '审批记录',
}

/** Kinds of the fields that a form is made of. */
export const ComponentType = {
  TEXT: 'TEXT',
  NUMBER: 'NUMBER',
  SINGLE_CHOICE: 'SINGLE_CHOICE',
  MULTI_CHOICE: 'MULTI_CHOICE',
  IMAGE: 'IMAGE',
  VIDEO: 'VIDEO',
  DATE: 'DATE',
  LONG_TEXT: 'LONG_TEXT',
  AMOUNT: 'AMOUNT',
  SINGLE_RADIO: 'SINGLE_RADIO',
  TABLE: 'TABLE',
  LOCATION: 'LOCATION',
  DATA_ASSOCIATION: 'DATA_ASSOCIATION',
} as const

/** How a field's value is compared where another field depends on it. */
export const ConditionRelation = {
  EQUALS: 'EQUALS',
  NOT_EQUALS: 'NOT_EQUALS',
  CONTAINS: 'CONTAINS',
  NOT_CONTAINS: 'NOT_CONTAINS',
  IS_NULL: 'IS_NULL',
  NOT_NULL: 'NOT_NULL',
  GREATER_THAN: 'GREATER_THAN',
  GREATER_THAN_OR_EQUALS: 'GREATER_THAN_OR_EQUALS',
  LESS_THAN: 'LESS_THAN',
  LESS_THAN_OR_EQUALS: 'LESS_THAN_OR_EQUALS',
  IN: 'IN',
  NOT_IN: 'NOT_IN',
} as const

export const DateType = {
  THREE_DAYS: 'THREE_DAYS',
  WEEK: 'WEEK',
  MONTH: 'MONTH',
  THREE_MONTH: 'THREE_MONTH',
  ALL: 'ALL',
} as const

export const dateTypeNameMapper: Record<string, string> = {
  THREE_DAYS: '最近三天',
  WEEK: '近一周',
  MONTH: '最近一个月',
  THREE_MONTH: '近三个月',
  ALL: '所有',
}

/** Up to the day on which they are read. */
export const dateTypeValueMapper = {
  get THREE_DAYS() {
    return rangeNow('最近三天')
  },
  get WEEK() {
    return rangeNow('近一周')
  },
  get MONTH() {
    return rangeNow('近一月')
  },
  /** Two calendar months, though the name says three. */
  get THREE_MONTH() {
    return rangeNow('近两月')
  },
  ALL: null,
}
