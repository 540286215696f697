/*
 * Holds the choices, labels and tabs that screens offer. Most are fixed when the module loads, but
 * the quick ranges ask rangeNow at every read. The toggle values are meant for changeDateType,
 * which gives undefined for "CUSTOM", so that choice needs its dates from elsewhere.
 */
import {rangeNow} from '@tamo/core/dates'

export const itemTypes = {
  STANDARD: '标准商品',
  COMBINATION: '组合商品',
  COMPONENT: '成分商品',
  MAKEBILL: '制单组合',
  GRADING: '分级商品',
  MAINSPEC: '主规格商品',
  MULTIPLESPEC: '多规格商品',
} as const

export const itemWeightType = {LIGHT: '轻', MEDIUM: '中', HEAVY: '重'} as const

/**
 * Starts at Monday, whereas day() of dayjs gives 0 for Sunday: use (day() + 6) % 7 as the index.
 */
export const weekDay = ['周一', '周二', '周三', '周四', '周五', '周六', '周日']

/** Minute marks. */
export const updateTime = ['00', '10', '20', '30', '40', '50']

export const bankList = [
  '中国工商银行',
  '中国农业银行',
  '中国建设银行',
  '招商银行',
  '中国银行',
  '中国邮政储蓄银行',
  '交通银行',
  '中信银行',
].map(name => ({name, id: name}))

/** Values are periods of changeDateType. */
export const toggleList = [
  {label: '日', value: 'DAY', active: true},
  {label: '周', value: 'WEEK', active: false},
  {label: '月', value: 'MONTH', active: false},
  {label: '自定义', value: 'CUSTOM', active: false},
]

/**
 * QUARTER is the calendar quarter up to today: on 2024-05-15 it gives 2024-04-01 to 2024-05-15.
 */
export const toggleListTwo = [
  {label: '月', value: 'MONTH', active: true},
  {label: '季', value: 'QUARTER', active: false},
  {label: '年', value: 'YEAR', active: false},
]

export const stateList = [
  {label: '制单', value: 'INIT', type: ['#6A9EFD', '#0A66EF']},
  {label: '审核', value: 'AUDIT', type: ['#6A9EFD', '#0A66EF']},
]

export const tabs = [
  {title: '商品明细', key: 'good'},
  {title: '门店明细', key: 'store'},
  {title: '日期明细', key: 'date'},
]

/** Ranges are worked out when they are read: the app may stay open past midnight. */
export const timeList = ['今天', '昨日', '最近三天', '本周', '本月', '上周', '上月'].map(label => ({
  label,
  // Must stay a getter. Spreading an entry reads it once and fixes that day's range in the copy.
  get value() {
    return rangeNow(label)
  },
  active: label === '今天',
}))

/** Metrics of the business reports. */
export const sortList = [
  '销售额',
  '销售毛利率',
  '折扣金额',
  '客单价',
  '客单量',
  '销售毛利',
  '店均销售额',
  '店日均销售额',
  '营业门店数',
].map(name => ({name, hidden: false, direction: ''}))
