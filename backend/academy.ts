import {ok, refuse, type Service} from './http'
import type {Identity} from './identity'
import {html} from './webPages'

const courses = html('Lumivo学院', ['必修', '食品安全基础 · 收银与服务规范'], ['选修', '陈列技巧 · 新店长的第一个月'])

/** The sign-on to the e-learning service, and the page that it leads to. */
export const createAcademy = ({guarded}: Identity): Service[] => [
  guarded({
    '/hrs/qel.hrs.yunxuetang.authurl': ({headers}, {profile}) =>
      profile.hrs_user_id
        ? ok({auth_url: `http://${headers.host}/academy?learner=${profile.hrs_user_id}`})
        : refuse(404, '未找到员工档案'),
  }),
  ({path}) =>
    path === '/academy' ? {headers: {'content-type': 'text/html; charset=utf-8'}, body: courses} : undefined,
]
