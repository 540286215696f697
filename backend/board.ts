/*
 * Serves one HTML page at a fixed path, built once when the module loads. Inside the app's web
 * view its script posts `getAuthList` and shows the number of entries in the `authList` message
 * that comes back; until then a waiting text stands there. The listener is added before the
 * request goes out, so the answer can't arrive unheard.
 */
import type {Service} from './http'

/** In 10,000 yuan. */
const regions = [
  ['华南大区', 46.3],
  ['华中大区', 31.5],
  ['华东大区', 24.8],
  ['西南大区', 15.6],
  ['华北大区', 10.4],
] as const
/**
 * Bars are scaled to the first row, so the largest region must stay on top: 24.8 of 46.3 gives a
 * width of about 53.6%, while a bigger row further down would pass 100%.
 */
const most = regions[0][1]

const page = `<!doctype html>
<html lang="zh-CN">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>集团看板</title>
  <style>
    body { margin: 0; padding: calc(16px + var(--safe-area-top, 0px)) 16px 16px; background: #f4f5f7; color: #1d2129; font: 15px/1.6 -apple-system, sans-serif; }
    h1 { margin: 0 0 12px; font-size: 18px; }
    section { margin-bottom: 12px; padding: 16px; border-radius: 8px; background: #fff; }
    strong { display: block; font-size: 28px; }
    .region { display: grid; grid-template-columns: auto 1fr 36px; gap: 12px; align-items: center; margin-top: 12px; font-size: 14px; text-align: right; }
    .region i { height: 12px; border-radius: 2px 6px 6px 2px; background: #1a6aff; }
    p { margin: 0; color: #86909c; font-size: 13px; }
  </style>
  <h1>集团销售分析</h1>
  <section>今日销售额 (元)<strong>1,286,430.50</strong></section>
  <section>各大区销售额 (万元)${regions
    .map(([name, sales]) => `<div class="region">${name}<i style="width: ${(sales / most) * 100}%"></i>${sales}</div>`)
    .join('')}</section>
  <p id="rights">正在读取权限…</p>
  <script>
    // On Android the message is the document's, and doesn't bubble.
    addEventListener('message', ({data}) => {
      const {method, data: rights} = JSON.parse(data)
      if (method === 'authList') document.getElementById('rights').textContent = '看板权限：' + rights.length + ' 项'
    }, true)
    ReactNativeWebView.postMessage(JSON.stringify({method: 'getAuthList'}))
  </script>
</html>`

/** The group's board, a page of another team: asks the app for the rights of the person. */
export const board: Service = ({path}) =>
  path === '/tamo_center/centerSalesAnalysis'
    ? {headers: {'content-type': 'text/html; charset=utf-8'}, body: page}
    : undefined
