/*
 * Lists the IM screens around a single tile, 工单提报, with one group for each hidden screen.
 */
import {type MenuGroup, page, tile} from '../menu'

/**
 * The picture is given each time because the first screens stand before the tile and would have
 * none to take over.
 */
const pages = (...screens: string[]): MenuGroup[] =>
  screens.map(screen => ({moduleName: screen, entries: [page(screen, screen, undefined, {image: 'ImWorkOrder'})]}))

export const im: MenuGroup[] = [
  ...pages(
    'ChatHome',
    'ChatScreen',
    'ChatDetail',
    'MessageReplyDetail',
    'UserList',
    'UserScreen',
    'VideoRecorder',
    'ItemReport',
  ),
  {moduleName: '工单', entries: [tile('WorkOrder', '工单提报', 'ImWorkOrder', ['业务工单提报', '查询'])]},
  ...pages('WorkOrderList', 'WorkOrderDetail', 'WorkOrderRevert'),
]
