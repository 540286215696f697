/*
 * Holds one BPM tile, whose right asks for 编辑 rather than 查询.
 */
import {type MenuGroup, tile} from '../menu'

export const bpm: MenuGroup[] = [
  {moduleName: '企业办公', entries: [tile('OA_H5_PAGE', '审批', 'approveManage', ['审批', '编辑'])]},
]
