/*
 * Holds the cards whose figures are written here, and varies those figures by store. The short
 * texts become rows once, when the module loads: numbers turn into numbers, and shares stay as
 * texts that name two other rows. `inStore` then takes the parts of one card, scales the numbers
 * and works out the shares from the scaled counts. The table itself is never changed, so each
 * store starts from the same figures.
 */
import type {CardHead, Part, Row} from './types'

/** Rows are written "label value unit", with commas between them. A value like "已签约/目标" is a share, in per cent. */
const part =
  (kind: Part['kind']) =>
  (text: string, unit?: string): Part => ({
    kind,
    unit,
    rows: text.split(', ').map((row): Row => {
      // Single spaces divide a row, so neither label nor value may contain one, and a row without
      // a value would throw on the next line. "要货金额 2.86 万" becomes the label, 2.86 and its own
      // unit "万"; without a third word the unit of the part applies.
      const [label, value, own] = row.split(' ')
      // Only the value is searched for a slash, so a label may have one. `Number` drops closing
      // zeros, and with them the decimals that `inStore` counts: "92.80" would be shown with one.
      return [label, value.includes('/') ? value : Number(value), own]
    }),
  })
/**
 * The names on the left have to stand in the same order as the kinds, or a card would be drawn as
 * another kind. `as const` keeps each kind a literal type, which `part` asks for.
 */
const [figures, amount, bars, shares, ranking, progress] = (
  ['figures', 'amount', 'bars', 'shares', 'ranking', 'progress'] as const
).map(part)
/**
 * The first value is Monday's, whatever day it is. There are seven day names, so an eighth value
 * would have none.
 */
const week = (kind: 'bars' | 'line', ...values: number[]): Part => ({
  kind,
  rows: values.map((value, at) => [`周${'一二三四五六日'[at]}`, value]),
})
/**
 * Sets no `page`, `button` or `ownGap`; a card that needs one spreads the result and adds it, as
 * `SdsDevelopTop3` does.
 */
const card = (title: string, note: string, ...parts: Part[]) => ({title, note, parts})

/** The widgets that ask no service, by the name that the host opens them with. */
export const plainCards: Record<string, CardHead & {parts: Part[]}> = {
  SameDayDeliveryCard: card(
    '当天要货',
    '今日',
    figures('要货单 12 单, 要货商品 386 种, 要货金额 2.86 万, 已审核 9 单, 配送中 5 单, 已收货 3 单'),
  ),
  AbnormalityAlarmCard: card('异常预警', '今日', figures('负库存 14, 缺货 23, 临期 37, 滞销 52', '种')),
  HighlightedAreasCard: card(
    '重点关注',
    '本周',
    figures('新品到店 28 种, 调价商品 64 种, 淘汰商品 11 种, 待处理差异 7 单'),
  ),
  OrderCompletionAccuracy: card('采购关注', '本月', progress('订单满足率 96.4, 到货准时率 91.8, 验收合格率 98.7')),
  HonorRolCard: card(
    '红榜',
    '本月销售达成',
    ranking('深圳南山科技园店 128, 广州天河北店 121, 东莞松山湖店 117, 佛山祖庙店 112', '%'),
  ),
  BlackListCard: card(
    '黑榜',
    '本月损耗率',
    ranking('惠州江北店 4.8, 中山石岐店 4.1, 珠海拱北店 3.6, 江门蓬江店 3.2', '%'),
  ),
  DeliveryAnalysisCard: card('配送分析', '近7日 · 万元', week('bars', 86, 92, 78, 104, 126, 141, 118)),
  DistributionCenterCard: card(
    '商品统计',
    '配送中心',
    shares('休闲零食 1260, 饮料乳品 684, 粮油速食 432, 日用百货 298', '种'),
  ),
  BestSellerReminderCard: card(
    '畅销品提醒',
    '近7日销量',
    ranking('海盐苏打饼干 862, 每日坚果 714, 手撕面包 655, 柠檬茶500ml 590', '件'),
  ),

  ReceivedProgress: card(
    '收货进度/订单进度',
    '今日',
    figures('预约 48, 已收货 36, 待收货 12', '单'),
    progress('收货进度 已收货/预约, 订单进度 62'),
  ),
  ThroughputEcharts: card('吞吐量趋势图', '近7日 · 千件', week('line', 42, 51, 47, 63, 72, 68, 55)),
  StockTarget: card(
    '库存指标',
    '当前',
    figures('库存金额 862 万, 周转天数 12.6 天, 库位使用率 83 %, 库存准确率 99.2 %'),
  ),
  ValidityWarning: card('效期预警', '当前', shares('90天内 186, 60天内 94, 30天内 41, 7天内 12', '批')),
  HumanEffectivenessAnalysis: card('人效分析', '件/人时', bars('收货 212, 上架 168, 拣货 246, 复核 305, 装车 274')),
  PerformanceAnalysis: card('履约分析', '本月', progress('出库及时率 97.2, 拣货准确率 99.1, 订单完成率 94.6')),

  OrderData: card('订单量', '今日', figures('订单总数 126, 待调度 14, 配送中 47, 已送达 65', '单')),
  OrderEcharts: card('订单量趋势', '近7日 · 单', week('line', 98, 112, 105, 131, 148, 139, 126)),
  StorehouseAreaOrder: card('仓库订单/区域订单', '今日', shares('深圳仓 214, 广州仓 168, 东莞仓 96, 佛山仓 72', '单')),
  DeliveryTarget: card('配送指标', '本月', progress('准时送达率 96.5, 车辆满载率 88.2, 回单及时率 93.4')),
  ElectronContract: card('电子签', '本月', figures('待我签署 3, 待对方签署 8, 已完成 142, 即将到期 5', '份')),
  ShippingEcharts: card('配送成本', '近7日 · 元/单', week('line', 46, 43, 48, 41, 37, 39, 42)),
  CarrierPerformance: card(
    '承运商绩效',
    '本月',
    ranking('鹏程物流 97.6, 粤通快运 95.2, 南岭冷链 92.8, 海湾运输 89.5', '分'),
  ),

  MemberData: card(
    '会员数据总览',
    '本月',
    figures('会员总数 8642, 新增会员 326, 活跃会员 2918', '人'),
    week('line', 38, 45, 41, 52, 66, 84, 79),
  ),
  CouponData: card(
    '券数据总览',
    '本月',
    figures('发放 5200, 领取 3864, 核销 1729', '张'),
    progress('领取率 领取/发放, 核销率 核销/领取'),
  ),
  CampaignsData: card(
    '活动数据总览',
    '本月',
    figures('进行中 6 个, 参与人数 4218 人, 活动订单 2764 单, 活动销售额 18.6 万'),
  ),

  CrmIntention: card('意向客户分析', '本月 · 人', bars('新线索 320, 已联系 246, 已到访 138, 已考察 84, 已缴意向金 46')),
  CrmOfficial: card('正式客户分析', '累计', shares('单店客户 642, 两店客户 218, 三至五店 96, 五店以上 34', '人')),
  CrmShopAnalysis: card('开店分布分析', '本年 · 家', bars('广东 186, 湖南 142, 广西 98, 江西 76, 福建 64, 海南 28')),
  CrmShopTop: card('开店TOP榜单', '本年', ranking('深圳 58, 长沙 46, 广州 41, 南宁 33', '家')),

  PayTransactions: card(
    '货款往来',
    '本月',
    amount('应付货款(元) 128460.55'),
    figures('已付 9.62, 待付 3.23, 退货冲抵 0.48', '万'),
  ),
  MerchantRefund: card(
    '商户返款',
    '本月',
    amount('已返款(元) 8642.35'),
    figures('待返款 1286 元, 返款笔数 24 笔, 处理中 2 笔'),
  ),

  SdsDevelopTarget: card(
    '开发目标',
    '本年',
    figures('目标 800, 已签约 642, 已开业 594', '家'),
    progress('签约完成率 已签约/目标, 开业完成率 已开业/目标'),
  ),
  SdsDevelopTop3: {
    ...card('TOP榜单', '本月签约', ranking('华南一部 28, 华中二部 24, 西南一部 19', '家')),
    ownGap: true,
  },
  SdsRent: card('租金概况', '本年', figures('平均月租 1.86 万, 平均面积 128 ㎡, 每平米月租 145 元, 平均转让费 6.4 万')),
  SdsRentRate: card('租售比', '门店数 · 家', bars('<4% 126, 4-6% 284, 6-8% 198, 8-10% 72, >10% 24')),
  SdsMarketCapacity: card('市场容量', '当前', shares('已开业 1286, 筹建中 142, 已选址 208, 可开发 864', '家')),
  SdsMarketRate: card('市场占有率', '当前', progress('深圳 42.6, 长沙 35.8, 广州 28.4')),
  SdsflagMap: card('插旗地图', '本月', {kind: 'map', rows: []}, figures('已插旗 86, 评估中 24, 已通过 17', '处')),
  SdsBadStoreRate: card('坏店率', '本年 · %', bars('华南 2.4, 华中 3.1, 华东 2.8, 西南 3.9, 华北 4.2')),

  SmsInspectStoreSingle: card(
    '本店巡店分析',
    '本月',
    figures('巡店次数 6 次, 平均得分 94.5 分, 待整改 3 项'),
    progress('检查项合格率 92.8, 整改完成率 85'),
  ),
  SmsInspectStores: card(
    '巡店分析',
    '近7日 · 次',
    figures('已巡门店 428 家, 覆盖率 86 %, 平均得分 91.2 分'),
    week('bars', 72, 86, 91, 78, 84, 42, 36),
  ),
  SmsTopProblemSingle: card(
    '本店TOP问题榜',
    '本月',
    ranking('价签与商品不符 9, 货架有空位 7, 临期品未下架 5, 地面不整洁 3', '次'),
  ),
  SmsTopProblemSum: card(
    'TOP巡店问题榜',
    '本月',
    ranking('陈列不饱满 286, 价签缺失 214, 仪容不规范 152, 冷柜温度未记录 97', '次'),
  ),
  SmsRegionRanking: card(
    '大区排名',
    '本月巡店得分',
    ranking('华南大区 95.2, 华中大区 93.6, 华东大区 92.1, 西南大区 90.4', '分'),
  ),
  SmsWarZoneRanking: card(
    '战区排名',
    '本月巡店得分',
    ranking('深莞战区 96.1, 广佛战区 94.8, 长株潭战区 93.2, 桂南战区 91.7', '分'),
  ),

  EmsConstructionStage: card('施工阶段', '在建项目 · 个', bars('量房 18, 设计 24, 施工 46, 安装 21, 验收 12')),
  EmsCurrentProjects: card('当前项目数', '当前', shares('新店装修 78, 老店翻新 26, 扩店改造 12, 迁址 5', '个')),
  EmsDeliveredProjects: card('交付项目数', '近7日 · 个', week('bars', 6, 9, 7, 12, 14, 8, 5)),
  EmsMaintenanceServices: card('维保服务数', '本月', figures('报修 164, 待派单 9, 维修中 23, 已完成 132', '单')),
  EmsMaintenanceWorkOrders: card(
    '维保工单',
    '本月',
    shares('制冷设备 68, 水电照明 47, 收银设备 31, 门头招牌 18', '单'),
  ),
  EmsMaintenanceUnits: card(
    '维保单位',
    '本月完工',
    ranking('恒温制冷 52, 明辉机电 38, 安居装饰 27, 快捷维修 15', '单'),
  ),
}

/** Other figures for each store, with as many decimals. Never larger ones, since some are per cent. */
export function inStore(parts: Part[], store?: unknown): Part[] {
  // Stores 1 to 4 get the factors 1, 0.94, 0.88 and 0.82, and store 5 starts again at 1. A store
  // that is missing, zero or no number counts as store 1. For numbers from 1 up the factor stays
  // at or below 1.
  const factor = 1 - (((Number(store) || 1) - 1) % 4) * 0.06
  // Keeps the decimals of the written figure: at 0.94, 2.86 becomes "2.69" and 12 becomes "11".
  // The result is a text, since a number would lose closing zeros.
  const scaled = (value: Row[1]) => (Number(value) * factor).toFixed(String(value).split('.')[1]?.length ?? 0)
  // Collects the counts of all parts before any share is worked out, so a share can name rows of
  // another block. They are stored as rounded, to agree with what is read beside them: at 0.94,
  // 800 and 642 show as 752 and 603, and the share is 80.2, where unrounded counts would give
  // 80.25. If two rows have the same label, the later one counts.
  const counts = new Map(parts.flatMap(({rows}) => rows.map(([label, value]) => [label, Number(scaled(value))])))
  const share = (value: string) => {
    // Both labels have to match rows of the same card to the letter. An unknown one counts as 0,
    // which as the second label would be a division by zero.
    const [some = 0, all = 0] = value.split('/').map(label => counts.get(label))
    // `Number` takes off a closing zero: 36 of 48 gives "75.0", shown as 75.
    return Number(((100 * some) / all).toFixed(1))
  }
  // A text is always a share here, because `part` turns every other value into a number. It is not
  // scaled again, as both of its counts already are.
  const shown = (value: Row[1]) => (typeof value === 'string' ? share(value) : scaled(value))
  // Builds new parts and rows instead of writing into the given ones, which belong to the shared
  // table. A part without rows, such as the map, passes through empty.
  return parts.map(one => ({...one, rows: one.rows.map(([label, value, unit]) => [label, shown(value), unit])}))
}
