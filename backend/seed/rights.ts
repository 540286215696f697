/*
 * Builds a flat list of rights from a table of paths by app type. Every path yields one right for
 * each usual action, and a few more rights are added with other actions or fixed ids. Ids that
 * aren't given come from one counter that all calls share, so a right's id depends on the order in
 * which the calls run.
 */
import type {Authority} from '@tamo/core/session'

// Above the ids by which menus ask for a right.
let lastRight = 5000

/**
 * The counter advances only when no id is passed, so the fixed ids use up no number and the first
 * counted one is 5001. The name is the last part of the path: 新品申请/集团总经理审核 is named 集团总经理审核.
 */
const right = (app_type: string, path: string, action: string, id = ++lastRight): Authority => ({
  id,
  name: path.split('/').at(-1),
  path,
  action,
  app_type,
})

/** The usual actions on each of the paths. */
export const rights = (app_type: string, ...paths: string[]) =>
  paths.flatMap(path => ['查询', '编辑', '新增', '审核'].map(action => right(app_type, path, action)))

/** By app type: the rights of CRM and SDS are given under "KMS", approval under "OA". */
const paths = {
  OA: `审批 审批任务`,
  ERP: `供应商管理 Varnix 商品资质查询 证件管理 合同管理 商品档案 采购订单 库存调整 采购收货单 采购退货单 采价计划
    库存查询 库存盘点 库存盘点（新） 门店零售价 零售调价 门店调价申请 促销特价 价签申请 门店补货单 收货单 调入单
    调入确认单 调入确认单(新) 调出单 门店申请单 物资进出单 物资统计 批发订单 门店订单 门店订单（新） 经营货盘分析
    物流费单 在线订单 临时授权码 营业外收入 效期检查 效期检查（新） 效期打印 联系客服 月度对账单 营业收款报表 缺货预警
    到货提醒 商品销售分析 配送分析 门店销售分级统计 备货跟踪 BOSS报表 单品业绩 异常收银分析 店横对比 商品复购分析
    商品分层分析 已结账单查询 异常单品 时段销售分析 短保商品报表 会员分析 日商分析 门店经营状况分析 区域销售分析
    日销数据分析 APP消费券返款`,
  FSS: `门店费用 卡返款查询 营业返款`,
  BMS: `商户进件 账户信息 收单认证 商品收单明细 商品收单汇总 卡收单明细 卡收单汇总 记账户 账户明细 月度对账单(APP)`,
  SMS: `APP任务待办 APP任务下发 APP门店报备 APP任务单管理 APP店务助手 APP总结报告 APP仪表盘
    APP巡店记录 APP现场巡店 APP现场巡店新 APP远程巡店`,
  HRS: `APP考勤 APP人事模块 APP打卡 APP排班 APP考勤组 APP考勤班次 APP花名册 APP入职管理
    APP转正管理 APP兼职管理 APP离职管理 APP合同管理 APP人事报表 APP薪资`,
  SCM: `采购订单 门店订单 门店申请单 用户申请 发货单 新品申请 新品申请/集团总经理审核 新品申请/公司总经理审核 备货单
    冲销管理 样品寄送 商品检测报告 库存查询 供应商抽检 仓库商品抽检 采购计划 营业返款 商品进销存查询 打包中心 打包发货
    服务委托单 采购退货单`,
  WMS: `库存查询`,
  TMS: `配送任务`,
  KMS: `线索管理 潜在客户 客户管理 首页招商看板 营销活动 选址管理 商圈规划 商圈规划/复评编辑 点位规划 点位规划/复评编辑
    点位规划/批量转交 点位线索 小区户数及大门视野 建店申请 待分配点位池 待售店铺 竞品标记 协同品牌 插旗系统 租赁合约
    店铺搬迁 建店测算 租金支付 里程补贴 标地绩效 点位跟进统计 点位日报 APP数据中心 APP数据中心/开发目标统计
    APP数据中心/TOP榜单统计 APP数据中心/租金概况统计 APP数据中心/租售比统计 APP数据中心/市场容量统计
    APP数据中心/坏店率统计 施工管理`,
  EMS: `工单管理 工单管理/发起工单 施工项目`,
  FSMS: `政府抽检 质量提报 食品安全员 食品安全管理制度 食品安全自查 虫害管理 客诉管理 仓库巡检管理 开店证件管理 商品溯源
    仓库商品抽检(新)`,
  MEM: `积分审批管理 门店储值激励报表`,
  MDM: `OrvaneAPP用户管理 用户申请 门店管理`,
  IM: `业务工单提报`,
}

/**
 * Splitting at any white space lets a list run over several lines, but no path may contain a
 * space. OA comes first, so 审批 has the ids 5001 to 5004 and 审批任务 5005 to 5008; a path inserted
 * there moves all counted ids after it. The rights to 集团看板 differ in nothing but their id.
 */
export const everyRight = [
  ...[100161, 100162, 100178, 100179, 100180, 100181, 100182, 100205].map(id => right('ERP', '集团看板', '查询', id)),
  ...Object.entries(paths).flatMap(([app_type, list]) => rights(app_type, ...list.split(/\s+/))),
  ...['商圈规划', '点位规划'].flatMap(path =>
    ['分享', '否决', '删除', '初评', '复评'].map(action => right('KMS', path, action)),
  ),
  right('ERP', '组织商品查询', '查询', 966),
  right('KMS', '员工管理', '查询', 993),
]
