/*
 * Writes two small PDFs by hand when the module loads and serves them, with an HTML viewer page,
 * by exact path. `contents` turns a page's lines into a drawing, and `pdfOf` numbers the objects
 * and records where each begins. Everything put into a PDF must stay ASCII, because lengths and
 * offsets are counted in characters, which equal bytes only then.
 */
import type {Service} from './http'

// Each page is its title and its lines.
const rules = [
  [
    '门店食品安全管理规范',
    '一、收货时核对品名、数量与保质期。',
    '二、冷藏商品应在三十分钟内入柜。',
    '三、每日开店前检查并记录冷柜温度。',
    '四、临期商品集中陈列，并张贴提示。',
    '五、过期商品立即下架，登记后销毁。',
    '六、操作区每日清洁，器具用后消毒。',
  ],
  ['附件：每日自查项目', '一、员工健康证在有效期内。', '二、价签与商品一一对应。', '三、库房商品离墙离地存放。'],
]

const order = [['订货单 DH-20240618-001', '一、鲜牛奶 950ml，24 盒。', '二、全麦吐司，12 袋。']]

/**
 * The font's encoding reads two bytes per character, high byte first, while Node writes the low
 * one first; hence the swap. 一 (U+4E00) becomes `<4e00>`.
 */
const written = (text: string, size: number, y: number) =>
  `BT /Song ${size} Tf 48 ${y} Td <${Buffer.from(text, 'utf16le').swap16().toString('hex')}> Tj ET`

/**
 * Lines stand 36 points apart going down from 465, so the third is at 393. `0 g` turns the fill
 * black again after the blue bar, or the text would be blue too.
 */
function contents([title, ...lines]: string[]) {
  const drawing = [
    '0.1 0.42 1 rg 48 505 324 2 re f 0 g',
    written(title, 24, 522),
    ...lines.map((line, place) => written(line, 16, 465 - place * 36)),
  ].join('\n')
  return `<</Length ${drawing.length}>>\nstream\n${drawing}\nendstream`
}

// Like many Chinese documents it brings no font along, so a viewer without character maps shows no text.
const font = `<</Type/Font/Subtype/Type0/BaseFont/STSong-Light/Encoding/UniGB-UCS2-H/DescendantFonts[
<</Type/Font/Subtype/CIDFontType0/BaseFont/STSong-Light/CIDSystemInfo<</Registry(Adobe)/Ordering(GB1)/Supplement 4>>
/W[1 95 500]/FontDescriptor<</Type/FontDescriptor/FontName/STSong-Light/Flags 6/FontBBox[-25 -254 1000 880]/ItalicAngle 0
/Ascent 880/Descent -120/CapHeight 880/StemV 93>>>>]>>`

function pdfOf(pages: string[][]) {
  // An object's number is its place plus one, and the references rely on it: 1 catalogue, 2 page
  // list, 3 font, then a page and its contents in turn, so the second page is 6 and its contents
  // 7.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${pages.length}/Kids[${pages.map((_, place) => `${4 + place * 2} 0 R`).join(' ')}]>>`,
    font,
    ...pages.flatMap((page, place) => [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 420 595]/Resources<</Font<</Song 3 0 R>>>>/Contents ${5 + place * 2} 0 R>>`,
      contents(page),
    ]),
  ]
  // One more than the objects, for the free entry 0 that opens the table.
  const size = objects.length + 1
  let file = '%PDF-1.4\n'
  let table = `xref\n0 ${size}\n0000000000 65535 f \n`
  for (const [place, object] of objects.entries()) {
    // Must come before the object is appended, as the length so far is where it starts: 9 for the
    // first, right after the header line.
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`
    file += `${place + 1} 0 obj\n${object}\nendobj\n`
  }
  const body = `${file}${table}trailer\n<</Size ${size}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF\n`
  return {headers: {'content-type': 'application/pdf'}, body}
}

const viewer = `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8" />
<body style="margin: 16px 48px 0; font: 14px -apple-system, sans-serif; user-select: none; overflow: hidden">
  <main style="height: 100vh; padding: 16px; background: #fff"><h3 style="margin: 0 0 8px"></h3>第 1 页，共 1 页</main>
  <script>
    const file = new URLSearchParams(location.search).get('file') ?? ''
    document.querySelector('h3').textContent = decodeURIComponent(file.split('/').pop())
  </script>
</body>`

const files = new Map([
  ['/papers/订货单.pdf', pdfOf(order)],
  ['/papers/食品安全管理规范.pdf', pdfOf(rules)],
  ['/pdf-viewer', {headers: {'content-type': 'text/html; charset=utf-8'}, body: viewer}],
])

/** Papers to read and download, and a page that plays a viewer for the file in its address. */
export const papers: Service = ({path}) => files.get(path)
