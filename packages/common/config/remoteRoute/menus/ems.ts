/*
 * Lists the EMS tiles, each followed by its pages. The pages pass the literal true as isHasAuth
 * instead of a permission path.
 */
import {type MenuGroup, page, tile} from '../menu'

/**
 * 看板 has no right of its own name: it hangs on 施工项目, as the tile 施工项目 does. The pages after 看板
 * show its picture emsboard, and so does EmsFollowRecord, since the picture carries over into the
 * next group.
 */
export const ems: MenuGroup[] = [
  {
    moduleName: '装修',
    entries: [
      tile('emsWebRouteWorkOrderServer', '工单管理', 'workOrder', ['工单管理', '查询']),
      page('emsWebRouteWorkOrderServerDetail', '服务端/师傅端工单管理-详情', true),
      page('emsWebRouteWorkOrderClient', '客户端工单管理', true),
      page('emsWebRouteWorkOrderClientAdd', '客户端工单管理-新增', true),
      page('emsWebRouteWorkOrderClientAddReport', '客户端工单管理-新增-自助报修页面', true),
      page('emsWebRouteWorkOrderClientDetail', '客户端工单管理-详情', true),
      tile('emsWebRouteConstructionManageNew', '施工项目', 'buildtaskDeliver', ['施工项目', '查询']),
      page('emsWebRouteConstructionManageDetailNew', '施工项目', true),
      page('EquipmentDetail', '施工项目设备详情', true),
      page('SettlementDetail', '施工项目结算详情', true),
      page('BuildStoreDetail', '施工项目合同详情', true),
      page('ContractsDetail', '施工项目建店详情', true),
      page('emsWebRouteDesignConfirm', '设计确认', true),
      page('emsWebRouteNumberChartUpload', '审批上传', true),
      tile('emsWebRouteBoard', '看板', 'emsboard', ['施工项目', '查询']),
      page('EmsHistoryPage', '搜索记录', true),
      page('EmsSearchResult', '搜索结果', true),
    ],
  },
  {moduleName: '', entries: [page('EmsFollowRecord', '跟进录入', true)]},
]
