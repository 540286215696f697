/*
 * Lists the HRS tiles and two hidden pages, which both show the picture pm of the tile before
 * them.
 */
import {type MenuGroup, page, tile} from '../menu'

export const hrs: MenuGroup[] = [
  {
    moduleName: '应用',
    entries: [
      tile('ATTENDANCE', '考勤', 'ateendance', ['APP考勤', '查询']),
      tile('ATTENDANCE_PM', '人事', 'pm', ['APP人事模块', '查询']),
      page('AttendanceDetail', '人事', true),
      page('HRS_H5_PAGE', '人事', true),
    ],
  },
]
