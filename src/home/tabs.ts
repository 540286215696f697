/*
 * Works out from the person's rights which home tabs are open and at which place a tab stands.
 * `homeTabs` reads the present state on each call and subscribes to nothing, so it has to be
 * called again once rights or menus have changed. `placeInNewHome` counts the messages tab as the
 * last one.
 */
import {hrsAuthList, setHrsList} from '@tamo/business-base/screens/hrs/rights'
import {useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {boardAuthorities, type HasAuthSpec, hasRight} from '@tamo/core/permissions'

export type HomeTab = {key: string; title: string}

const reports = [
  '日商分析',
  '营业收款报表',
  'APP消费券返款',
  'APP储值卡返款',
  '安装进度分析',
  '日销数据分析',
  '商品销售分析',
  '商品分层分析',
  '商品复购分析',
  '异常单品',
  '时段销售分析',
  '门店经营状况分析',
  '店横对比',
  '区域销售分析',
  '门店销售分级统计',
  '配送分析',
  '已结账单查询',
  '异常收银分析',
  '单品业绩',
  '消费券分析',
  '短保商品报表',
]

/**
 * One right is enough; an empty list opens nothing.
 */
const anyOf = (children: (HasAuthSpec | undefined)[], appType?: string) =>
  children.some(spec => hasRight(spec, false, appType))

/**
 * Only null falls back to the built-in list. An empty delivered menu still takes its place, as an
 * empty array is truthy.
 */
function seesHrs() {
  const {hrsTabRoute} = useRemoteRouteStore.getState()
  return anyOf(hrsTabRoute ? setHrsList(hrsTabRoute) : hrsAuthList)
}

const seesReports = () =>
  anyOf(reports.map((path): HasAuthSpec => [path, '查询'])) || anyOf([['会员分析', '查询']], 'ERP')

/** Tabs that the signed-in person's rights open. */
export const homeTabs = (): HomeTab[] => [
  {key: 'newHome', title: '首页'},
  ...(seesHrs() ? [{key: 'hrs', title: 'HRS'}] : []),
  ...(seesReports() ? [{key: 'data', title: '数据'}] : []),
  {key: 'staging', title: '工作台'},
  ...(anyOf(boardAuthorities) ? [{key: 'board', title: '集团'}] : []),
]

/**
 * Depends on no right, hence apart from `homeTabs`.
 */
export const messageTab: HomeTab = {key: 'messages', title: '消息'}

/** Where a tab stands once the home has been rebuilt; the first tab for one that the person has lost. */
export const placeInNewHome = (key?: string) =>
  Math.max(
    0,
    [...homeTabs(), messageTab].findIndex(tab => tab.key === key),
  )
