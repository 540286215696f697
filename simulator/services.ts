import {button, row, section, select} from './elements'

/**
 * Makes the entry for a refused sign-in: 3013 gives ['fail', {path: 'oauth2/token', code: 3013}].
 * The return type is written out because the compiler would otherwise infer a plain array, which
 * doesn't fit the pairs in the table.
 */
const refusedSignIn = (code: number): [call: string, details: object] => ['fail', {path: 'oauth2/token', code}]

/** What may go wrong next, and the call that makes the stand-in services do it. */
const troubles: Record<string, [call: string, details?: object]> = {
  '401 令牌无效': ['fail', {status: 401}],
  '1005 登录已过期': ['fail', {code: 1005}],
  '1007 首页布局令牌过期': ['fail', {path: 'page.diy.', code: 1007}],
  '首页布局服务故障（两次）': ['fail', {path: 'page.diy.', status: 503, times: 2}],
  '2003 飞书账号未绑定': ['fail', {path: 'login.app.social', code: 2003}],
  '2058 密码已过期': refusedSignIn(2058),
  '3013 密码错误': refusedSignIn(3013),
  '3014 密码错误，还可尝试3次': refusedSignIn(3014),
  '3015 密码错误，还可尝试1次': refusedSignIn(3015),
  '3016 账号已锁定': refusedSignIn(3016),
  '3017 密码强度不足': refusedSignIn(3017),
  '3018 密码已失效': refusedSignIn(3018),
  '503 系统维护': ['fail', {status: 503}],
  '500 服务拒绝': ['fail', {code: 500, msg: '服务暂时不能处理该请求'}],
  回应不完整: ['fail', {text: '{"code":0,"data":{"li'}],
  回应没有数据: ['fail', {text: '{"code":0,"data":[]}'}],
  没有回应: ['fail', {silent: true}],
  筛选模板迟到: ['fail', {path: 'querytemplate.', delay: 5000}],
  '首页组件出错（店内任务）': ['fail', {path: 'home.storetask.', text: '{"code":0,"data":[null]}'}],
  列表下一页失败: ['fail', {paged: true, code: 500, msg: '服务暂时不能处理该请求'}],
  列表下一页迟到: ['fail', {paged: true, delay: 5000}],
  列表下一页不完整: ['fail', {paged: true, text: '{"code":0,"data":{"content":[{"id":20'}],
  订货被拒绝: ['fail', {path: 'storeorder.', code: 500, msg: '该商品今日已停止订货'}],
  商品迟到: ['fail', {path: 'item.short.page', delay: 5000}],
  商品缺少字段: ['fail', {path: 'item.short.page', text: '{"code":0,"data":{"content":[{"id":100001,"price":60}]}}'}],
  商品被拒绝: ['fail', {path: 'item.short.page', code: 500, msg: '商品资料正在维护'}],
  商品分类被拒绝: ['fail', {path: 'item.class.find', code: 500, msg: '商品分类正在维护'}],
  商品分类迟到: ['fail', {path: 'item.class.find', delay: 5000}],
  商品分类缺少字段: ['fail', {path: 'item.class.find', text: '{"code":0,"data":[null,{"id":1,"parent_id":0},{}]}'}],
  库存批次查不到: ['fail', {path: 'stock.batch.find', code: 500, msg: '库存正在结算'}],
  部门查不到: ['fail', {path: 'department.find', code: 500, msg: '部门资料正在维护'}],
  部门迟到: ['fail', {path: 'department.find', delay: 5000}],
  部门缺少字段: ['fail', {path: 'department.find', text: '{"code":0,"data":[{"id":1,"name":"总部"},{"id":2},{}]}'}],
  分类树被拒绝: ['fail', {path: 'category.all.tree', code: 500, msg: '分类资料正在维护'}],
  分类树迟到: ['fail', {path: 'category.all.tree', delay: 5000}],
  分类树缺少字段: ['fail', {path: 'all.tree', text: '{"code":0,"data":[{"id":1,"children":[null,{},{"id":2}]},null]}'}],
  同事名单被拒绝: ['fail', {path: 'erp.user.page', code: 500, msg: '同事名单正在维护'}],
  同事名单迟到: ['fail', {path: 'erp.user.page', delay: 5000}],
  同事名单缺少字段: [
    'fail',
    {path: 'erp.user.page', text: '{"code":0,"data":[{"id":30001},null,{"name":"没有工号"}]}'},
  ],
  地区查不到: ['fail', {path: 'region.find', code: 500, msg: '地区资料正在维护'}],
  地区迟到: ['fail', {path: 'region.find', delay: 5000}],
  地区缺少字段: [
    'fail',
    {path: 'region.find', text: '{"code":0,"data":[{"code":"1","name":"城区"},{"code":"2"},null]}'},
  ],
  讨论群成员查不到: ['fail', {path: 'oa.user.find', code: 500}],
  讨论群成员迟到: ['fail', {path: 'oa.user.find', delay: 5000}],
  讨论群建不成: ['fail', {path: 'createGroupRoom', code: 500}],
  单据卡片发不出: ['fail', {path: '/chat/send', code: 500}],
  客服分配失败: ['fail', {path: 'custormer-service', code: 500}],
  推送开关读不到: ['fail', {path: 'notice.status.read', code: 500, msg: '暂时查不到推送状态'}],
  推送开关改不成: ['fail', {path: 'notice.status.update', code: 500, msg: '暂时不能修改推送状态'}],
  登录设备已满: ['device-limit'],
  更新包下载中断: ['spoil-archive', {how: 'cut'}],
  更新包被改动: ['spoil-archive', {how: 'alter'}],
  更新包缺少文件: ['spoil-archive', {how: 'incomplete'}],
}

/**
 * Takes the address first and returns the function for the calls, so the address is given once and
 * each knob names only its call and details.
 */
export const teller =
  (address: string) =>
  async (call: string, details = {}) => {
    // The call is the last part of the path and the details are the body. An entry without
    // details, such as `device-limit`, sends an empty object. `fetch` rejects only when no answer
    // arrives at all; that is turned into undefined here, so that the next step can treat it like
    // a bad answer.
    const reply = await fetch(`${address}/stand-in/${call}`, {method: 'POST', body: JSON.stringify(details)}).catch(
      () => undefined,
    )
    // Covers both failures: no reply, and a reply whose status isn't in the 200s. Without this
    // check the knob would show its tick for a call that was turned down.
    if (!reply?.ok) throw new Error('后台服务没有回应')
  }

/** Makes the services behind the app refuse, fail and forget. */
export function serviceKnobs(address: string) {
  const tell = teller(address)
  // Name and value are the same text, which serves as the key into the table. Options appear in
  // the order of the table, as long as no name consists of digits alone: JavaScript puts such keys
  // first.
  const trouble = select('下一个请求', Object.fromEntries(Object.keys(troubles).map(name => [name, name])))
  // None of these knobs has an obstacle, so a trouble can be prepared before the app runs. The
  // tick means that the services have accepted the call, not that the app has met the trouble.
  // Choosing '首页布局服务故障（两次）' posts to `fail` with path 'page.diy.', status 503 and times 2.
  return section(
    '服务',
    row(
      trouble,
      button('下次出错', () => tell(...troubles[trouble.value])),
      button('令牌过期', () => tell('expire-tokens')),
      button('拒绝续期', () => tell('refuse-refresh')),
      button('签署合同', () => tell('sign-contracts')),
      button('岗位换新布局', () => tell('new-layout')),
    ),
  )
}
