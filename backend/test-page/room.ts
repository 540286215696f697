/*
 * Builds the buttons that create a discussion room from an approval's details or preview a PDF,
 * with participants drawn from the seeded people.
 */
import {people} from '../seed/people'
import type {Section} from './types'

/**
 * Keeps the order of the accounts given. An unknown account adds nothing and raises no error.
 */
const users = (...accounts: string[]) =>
  accounts.flatMap(account =>
    people.filter(({profile}) => profile.account === account).map(({profile: {id, name}}) => ({id, name, read: true})),
  )

/**
 * `zhouhm` appears in two nodes, and ids 0 and 999 are written by hand, so the list holds a
 * duplicate and people without `read`.
 */
const repair = {
  appreove: [
    {node_type: 'START', user_res_dtos: users('lina')},
    {node_type: 'APPROVE', user_res_dtos: [{id: 0, name: '系统'}, ...users('zhouhm', 'wujing')]},
    {node_type: 'SEND', user_res_dtos: [...users('zhouhm', 'zhaog', 'fenglei'), {id: 999, name: '欧阳文博'}]},
  ],
  detailData: {
    process_definition_name: '门店维修申请',
    fid: 'WX20260518003',
    start_user_name: '李娜',
    summary: '冷柜压缩机更换，预计 2,860 元',
  },
  routerParams: {path: '/approval/detail', id: 3},
}

const alone = {appreove: [{node_type: 'START', user_res_dtos: users('lina')}], detailData: {}, routerParams: {}}

export const room = (origin: string): Section => ({
  title: '讨论群与 PDF',
  samples: [
    ['createRoom', repair],
    ['createRoom', alone, '只有一人'],
    ['filePreview', {type: 'pdf', url: `${origin}/papers/${encodeURIComponent('食品安全管理规范')}.pdf`}],
    ['filePreview', {type: 'pdf', url: `${origin}/papers/gone.pdf`}, '不存在'],
  ],
})
