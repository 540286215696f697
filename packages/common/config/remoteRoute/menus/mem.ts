/*
 * Lists the MEM tiles in two groups with the same appType. StoreDepositDetail repeats the right of
 * its tile, because a page takes over the picture of the entry before it but not the right.
 */
import {type MenuGroup, page, tile} from '../menu'

export const mem: MenuGroup[] = [
  {
    moduleName: '积分',
    appType: 'MEM',
    entries: [tile('PointsChangeManagementIndex', '积分变动管理', 'pointsChangeManage', ['积分审批管理', '查询'])],
  },
  {
    moduleName: '门店储值激励',
    appType: 'MEM',
    entries: [
      tile('StoreDepositIndex', '储值激励活动', 'appCardOnlineTransaction', ['门店储值激励报表', '查询']),
      page('StoreDepositDetail', '储值激励活动', ['门店储值激励报表', '查询']),
    ],
  },
]
