/*
 * Lists user and store management for MDM, with ERP as RemoteAppKey of both groups. 用户申请 also
 * stands in the SCM menu, which comes earlier in the catalogue, so a first match by name over all
 * systems finds that one.
 */
import {type MenuGroup, page, tile} from '../menu'

export const mdm: MenuGroup[] = [
  {
    moduleName: '用户',
    RemoteAppKey: 'ERP',
    entries: [
      tile('userManage', '用户管理', 'userManagement', ['OrvaneAPP用户管理', '查询']),
      page('userManageDetail', '用户管理详情'),
      tile('userApply', '用户申请', 'userApplication', ['用户申请', '查询']),
      page('userApplyDetail', '用户申请详情'),
      page('userApplyEdit', '用户申请修改'),
    ],
  },
  {
    moduleName: '门店',
    RemoteAppKey: 'ERP',
    entries: [
      tile('StoreManagement', '门店管理', 'storeManagement', ['门店管理', '查询']),
      page('StoreManageDetail', '门店管理详情'),
    ],
  },
]
