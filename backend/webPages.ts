/*
 * Answers a request for a fixed path with a small HTML page and gives undefined for other paths.
 * The agreements and the pages written here share one table, and `html` turns an entry into a
 * document.
 */
import type {Service} from './http'
import {agreements} from './seed/agreements'

/**
 * A plain string becomes a paragraph, a pair a heading with a paragraph below it.
 */
type Paragraph = string | [heading: string, text: string]

/**
 * The first item of an entry is the page's title and the rest are its lines. Keys written below
 * the spread replace an agreement with the same path.
 */
const pages: Record<string, [title: string, ...lines: Paragraph[]]> = {
  ...agreements,
  '/help/store-order': [
    '门店订货单',
    '每天 16:00 前提交的订货单，次日随车送达。',
    '提交后、审核前可以修改数量；审核后如需调整，请联系配送中心。',
    '到货时请逐箱核对，数量不符的在收货单上注明，再由司机签名。',
  ],
  '/news/good-store': [
    '好店每一天',
    '顾客记住一家店，靠的是每天都一样好。',
    ['货架丰满', '开店前和下午各补一次货，空位不留到第二天。'],
    ['环境整洁', '门口、收银台和冷柜随手擦，地面每四小时拖一次。'],
    ['微笑服务', '先打招呼，再忙手里的事。'],
  ],
  '/news/food-safety': [
    '新鲜看得见',
    '每天开店前查一遍效期，顾客买得更放心。',
    ['先看冷藏', '乳品、鲜食和冷藏饮料每天两次，剩余保质期不足三分之一的移到折扣区。'],
    ['再看常温', '面包糕点每天一次，其他商品每周一次，先进先出。'],
    ['到期之前', '到期前一天下架并报损，不留到第二天。'],
  ],
  '/apple-maps/': ['APPLE地图', '在手机上，这个地址由系统的地图打开。'],
  '/downloads/amap': ['下载高德地图', 'Android 安装包'],
  '/downloads/baidu': ['下载百度地图', 'Android 安装包'],
  '/app-store/amap': ['下载高德地图', 'App Store'],
  '/app-store/baidu': ['下载百度地图', 'App Store'],
}

/**
 * Turns `<` into `&#60;`, for example. A single pass does all the signs, so the `&` of a
 * replacement is not escaped again.
 */
export const escaped = (text: string) => text.replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`)

/**
 * Title and lines go in as markup, so text that must show literally has to pass through `escaped`
 * first. The script compares the whole message with one exact string: the same JSON with a space
 * in it would not trigger the reply `backRN`.
 */
export const html = (title: string, ...lines: Paragraph[]) => `<!doctype html>
<html lang="zh-CN">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>${title}</title>
  <style>
    body { margin: 0; padding: 16px; background: #fff; color: #1d2129; font: 15px/1.6 -apple-system, sans-serif; }
    h1 { margin: 0; font-size: 18px; }
    h2 { margin: 20px 0 -8px; font-size: 15px; }
  </style>
  <h1>${title}</h1>
  ${lines.map(line => (typeof line === 'string' ? `<p>${line}</p>` : `<h2>${line[0]}</h2><p>${line[1]}</p>`)).join('')}
  <script>
    addEventListener('message', ({data}) => data === '{"method":"goBack"}' && ReactNativeWebView.postMessage('{"method":"backRN"}'), true)
  </script>
</html>`

/** Pages that the app only opens: the agreements, the explanation of a feature, and those of the makers of map apps. */
export const webPages: Service = ({path}) =>
  Object.hasOwn(pages, path)
    ? {headers: {'content-type': 'text/html; charset=utf-8'}, body: html(...pages[path])}
    : undefined
