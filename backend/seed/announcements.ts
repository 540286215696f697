/*
 * Seed announcements for two audiences, `erp` and `scm`, with their bodies as HTML and their
 * attachments as links. Nothing here sorts them: the arrays are written in the order they are
 * meant to have, level 0 before level 1 and later times first within a level, so a new entry has
 * to be put in its place by hand. Ids differ across both lists.
 */
import type {UserNoticeDetail} from '@tamo/core/requests/endpoints'

/** `{files}` stands for the address of the file server; `accounts` names who gets it, where not everybody does. */
export type Announcement = UserNoticeDetail & {accounts?: string[]}

/**
 * Lines go in unescaped, which is what lets a body use `<b>` and `<img>`; a plain `<` in a text
 * would have to be written as an entity.
 */
const paragraphs = (...lines: string[]) => lines.map(line => `<p style="margin-bottom:8px">${line}</p>`).join('')

/**
 * Used both inside the HTML of a body and as the `url` of an attachment, so filling in `{files}`
 * has to cover both places.
 */
const poster = '{files}/host-app-tamo/remote-assets/prod/assets/announcements/winter-driving.png'

/**
 * Path and text are kept together so that the link in the announcement and the file behind it
 * agree. The path begins with a slash because it is joined directly to `{files}`. The mark at the
 * start of the text lets spreadsheet programs recognise UTF-8. Each row has two columns, so within
 * a requirement items are separated by 、 and not by a comma, which would open a third.
 */
export const checklist = {
  path: '/announcements/checklist.csv',
  text: '\ufeff项目,要求\n轮胎,胎压正常、花纹深度不低于 3 毫米\n灯光,雾灯和双闪完好\n冷机,出车前预冷至 4℃ 以下\n随车物品,防滑链、三角警示牌\n',
}

/** Pinned ones first, then the newest. */
export const announcements: Record<'erp' | 'scm', Announcement[]> = {
  erp: [
    {
      id: 9106,
      accounts: ['zhaog'],
      title: '冬季行车安全须知',
      type: 'EXECUTE',
      level: 0,
      must_read_remind: true,
      create_business_dept: 'LOGISTICS_CENTER',
      create_time: '2026-12-24 08:00:00',
      content: paragraphs(
        '各位司机：本周起多地有大雾和霜冻，请务必做到以下几点。',
        `<img src="${poster}" alt="冬季行车，安全第一">`,
        '<b>一、出车前。</b>按附件逐项检查轮胎、灯光和冷机，确认完好再发车。',
        '<b>二、行驶中。</b>能见度低于 200 米时打开雾灯，车速不超过每小时 60 公里；连续驾驶 4 小时须休息 20 分钟。',
        '<b>三、到店后。</b>停稳并放好三角木再卸货，冷藏商品优先交接。',
        '因天气延误不计入考核。祝大家一路平安！',
      ),
      files: [
        {name: '冬季行车安全海报.png', url: poster},
        {name: '出车前检查表.csv', url: `{files}${checklist.path}`},
      ],
    },
    {
      id: 9105,
      title: '元旦期间营业与配送安排',
      type: 'INFORM',
      level: 0,
      create_business_dept: 'OPERATE_CENTER',
      create_time: '2026-12-23 17:30:00',
      content: paragraphs(
        '元旦期间各门店照常营业，12 月 31 日闭店时间延后一小时。',
        '1 月 1 日配送中心只发冷藏和鲜食，常温商品请在 12 月 30 日 16:00 前提交补货单。',
      ),
    },
    {
      id: 9104,
      title: '临期商品折扣规则调整',
      type: 'POLICY',
      level: 1,
      create_business_dept: 'SUPPLY_CENTER',
      create_time: '2026-12-21 10:00:00',
      content: paragraphs('自 1 月 1 日起，剩余保质期不足三分之一的商品按八折销售，到期前一天下架报损。'),
    },
    {
      id: 9103,
      title: '年货节陈列本周五前完成',
      type: 'EXECUTE',
      level: 1,
      create_business_dept: 'MARKET_CENTER',
      create_time: '2026-12-19 14:20:00',
      content: paragraphs('礼盒堆头设在入口右侧，海报随本周配送到店。完成后请拍照留存。'),
    },
    {
      id: 9102,
      title: '十一月优秀门店名单',
      type: 'INFORM',
      level: 1,
      read: true,
      create_business_dept: 'ADMIN_CENTER',
      create_time: '2026-12-08 09:00:00',
      content: paragraphs('深圳南山科技园店、深圳福田中心店获评十一月优秀门店，特此表扬。'),
    },
  ],
  scm: [
    {
      id: 9202,
      title: '春节前送货预约提前开放',
      type: 'INFORM',
      level: 0,
      create_business_dept: 'STOCK_CENTER',
      create_time: '2026-12-22 11:00:00',
      content: paragraphs('一月的送货时段现已开放，请在发货单中预约。未预约的车辆安排在当日最后卸货。'),
    },
    {
      id: 9201,
      title: '商品检测报告更新要求',
      type: 'POLICY',
      level: 1,
      create_business_dept: 'SUPPLY_CENTER',
      create_time: '2026-12-15 15:40:00',
      content: paragraphs('检测报告每半年更新一次，请在到期前 15 天上传新的报告。'),
    },
  ],
}
