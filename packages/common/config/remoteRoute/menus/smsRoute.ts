/*
 * Lists the SMS tiles and pages in two groups that share one appType. The tiles bring picture
 * objects from smsPictures, and the pages after each tile show the same picture.
 */
import {type MenuGroup, page, tile} from '../menu'
import {smsPictures} from './smsPictures'

/**
 * Some pages state a right of their own: creating and setting up a task ask for 编辑 on APP任务下发,
 * though both follow the tile 任务待办 and show its picture, and the two detail pages 总结报告 and 远程巡店详情
 * repeat the right of their tile. 现场巡店 and 现场巡店(新) share a picture but not a right, so each can be
 * granted without the other. The pages from 门店任务列表 to the second 门店拍照 show patrol_onsite; a new
 * tile placed among them would change the picture of those after it.
 */
export const smsRoute: MenuGroup[] = [
  {
    moduleName: '店务管理',
    appType: 'SMS',
    entries: [
      tile('ShopTodoList', '任务待办', smsPictures.task_pending, ['APP任务待办', '查询']),
      page('TaskReport', '门店报告'),
      page('TaskDetail', '任务详情'),
      page('TaskPlan', '任务计划'),
      page('AddShopPatrolTask', '创建', ['APP任务下发', '编辑']),
      page('AddShopPatrolTaskSetting', '任务设置', ['APP任务下发', '编辑']),
      tile('ShopReport', '门店报备', smsPictures.store_report, ['APP门店报备', '查询']),
      tile('TaskOrderManage', '任务单管理', smsPictures.task_order_manage, ['APP任务单管理', '查询']),
      tile('SmsStoreAssistant', '店务助手', smsPictures.sms_store_assistant, ['APP店务助手', '查询']),
      tile('SmsSummaryReportList', '总结报告', smsPictures.summary_report, ['APP总结报告', '查询']),
      page('SmsSummaryReportDetail', '总结报告', ['APP总结报告', '查询']),
      tile('SmsDashboard', '仪表盘', smsPictures.sms_dashboard, ['APP仪表盘', '查询']),
      page('StoreScoreDetail', '仪表盘-门店得分分布详情'),
      page('RankDetail', '仪表盘-门店平均得分率排行详情+标准项不合格率排行详情'),
      page('ExecutionRankDetail', '仪表盘-巡店门店数详情+巡店平均时长详情'),
      page('CommonTaskDetail', '常规任务'),
    ],
  },
  {
    moduleName: '巡店',
    appType: 'SMS',
    entries: [
      tile('ShopPatrolList', '巡店记录', smsPictures.patrol_list, ['APP巡店记录', '查询']),
      tile('ShopPatrolOnSite', '现场巡店', smsPictures.patrol_onsite, ['APP现场巡店', '查询']),
      tile('StoreInspection', '现场巡店(新)', smsPictures.patrol_onsite, ['APP现场巡店新', '查询']),
      page('StoreInspectionList', '门店任务列表'),
      page('TaskSubmit', '现场巡店提交页'),
      page('StoreSubmitIndex', '任务提交确认'),
      page('ShopCheckItemDetail', '检查项明细'),
      page('ShopPatrolStatics', '巡店统计'),
      page('ShopCheckItemStatistics', '检查项统计'),
      page('ShopPhoto', '门店拍照', true),
      page('ShopPhotoNew', '门店拍照', true),
      tile('RemoteShopPatrol', '远程巡店', smsPictures.remote_patrol, ['APP远程巡店', '查询'], {RemoteAppKey: 'SMS'}),
      page('RemoteShopPatrolDetail', '远程巡店详情', ['APP远程巡店', '查询']),
    ],
  },
]
