import type {Service} from './http'

/** A PDF of one page with one line of Latin text. */
function pdfOf(line: string) {
  const drawing = `BT /F1 24 Tf 72 760 Td (${line}) Tj ET`
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Resources<</Font<</F1 4 0 R>>>>/Contents 5 0 R>>',
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
    `<</Length ${drawing.length}>>\nstream\n${drawing}\nendstream`,
  ]
  let text = '%PDF-1.4\n'
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`
  for (const [place, object] of objects.entries()) {
    table += `${String(text.length).padStart(10, '0')} 00000 n \n`
    text += `${place + 1} 0 obj\n${object}\nendobj\n`
  }
  return `${text}${table}trailer\n<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${text.length}\n%%EOF\n`
}

const viewer = `<!doctype html>
<meta charset="utf-8" />
<body style="margin: 16px 48px 0; font: 14px system-ui, sans-serif; user-select: none; overflow: hidden">
  <main style="height: 100vh; padding: 16px; background: #fff"><h3 style="margin: 0 0 8px"></h3>第 1 页，共 1 页</main>
  <script>
    const file = new URLSearchParams(location.search).get('file') ?? ''
    document.querySelector('h3').textContent = decodeURIComponent(file.split('/').pop())
  </script>
</body>`

const files = new Map([
  ['/papers/订货单.pdf', {headers: {'content-type': 'application/pdf'}, body: pdfOf('Orvane order DH-20240618-001')}],
  ['/pdf-viewer', {headers: {'content-type': 'text/html; charset=utf-8'}, body: viewer}],
])

/** A paper to download, and a page that plays a viewer for the file in its address. */
export const papers: Service = ({path}) => files.get(path)
