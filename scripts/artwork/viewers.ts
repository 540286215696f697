/*
 * Draws two kinds of SVG picture and pairs each with its path. The marks come from a table of
 * drawing functions, looked up by the keys of viewerPictures and called with the size listed
 * there. The sample shelves are composed here from boards, goods and price tags, with sizes that
 * follow from the arguments of shelf.
 */
import {viewerPictures} from '../../packages/common/assets/viewerPictures'
import {box, fall, type Picture, picture, symbol, words} from './svg'

/** A sheet with a folded corner. */
const sheet = (drawing: string, light: string, deep: string) => (width: number, height: number) => {
  // Fold and corner radius both derive from the width: 100 wide gives a fold of 30 and a radius of
  // 12. The outline leaves the upper right corner cut off, and the half-transparent triangle of
  // the second path is laid into that cut.
  const [fold, round] = [width * 0.3, width * 0.12]
  return picture(
    width,
    height,
    `<defs>${fall('paper', light, deep)}</defs>`,
    `<path fill="url(#paper)" d="M${round} 0H${width - fold}L${width} ${fold}V${height - round}q0 ${round} ${-round} ${round}H${round}q${-round} 0 ${-round} ${-round}V${round}q0 ${-round} ${round} ${-round}Z"/>`,
    `<path fill="#FFFFFF" opacity="0.5" d="M${width - fold} 0L${width} ${fold}H${width - fold}Z"/>`,
    drawing === 'PDF'
      ? words(drawing, width / 2, height * 0.72, width * 0.36)
      : symbol(drawing, width / 2, height * 0.6, width * 0.62),
  )
}

/**
 * Typed by the keys of viewerPictures, so a key added there without a drawing here fails to
 * compile.
 */
const drawings: Record<keyof typeof viewerPictures, (width: number, height: number) => Picture> = {
  noPicture: (width, height) => picture(width, height, symbol('image:fill', width / 2, height / 2, width, '#C9CDD4')),
  otherFile: sheet('download-simple:bold', '#B8C2D1', '#86909C'),
  pdfMark: sheet('PDF', '#FF8A80', '#F53F3F'),
  documentMark: sheet('text-align-left:bold', '#5C9AFF', '#1A6AFF'),
}

/**
 * Name, drawing, colour and price; the price is a string so that a tag reads 4.50 and not 4.5.
 */
const goods = [
  ['饮料', 'beer-bottle:fill', '#2F9BE0', '4.50'],
  ['零食', 'cookie:fill', '#E8912D', '8.90'],
  ['果蔬', 'carrot:fill', '#F0621F', '3.20'],
  ['咖啡', 'coffee:fill', '#8A5A3C', '12.00'],
  ['面包', 'bread:fill', '#D9A441', '6.80'],
]

/** What staff photograph: so many boards of a shelf, with price tags to zoom in on. */
function shelf(width: number, boards: number, first: number) {
  // The goods wrap round: five boards starting at 1 take entries 1, 2, 3, 4 and then 0.
  const rows = Array.from({length: boards}, (_, board) => {
    const [name, drawing, color, price] = goods[(first + board) % goods.length]
    // The top edge of the board, on which the goods stand; they are drawn above it and the tags on
    // its front.
    const y = 340 + board * 220
    // Widths of 100 plus a multiple of 160 keep the row centred: 1220 gives 7 places, from 130 to
    // 1090, with 130 left at either side.
    const places = Array.from({length: (width - 100) / 160}, (_, place) => 130 + place * 160)
    return [
      box(50, y - 180, width - 100, 180, 0, '#F7F3EA'),
      ...places.map(x => symbol(drawing, x, y - 62, 140, color)),
      box(36, y, width - 72, 40, 6, '#C9CDD4'),
      ...places.map(
        x => box(x - 56, y + 6, 112, 28, 4, '#FFF3B0') + words(`${name} ¥${price}`, x, y + 26, 15, '#1D2129'),
      ),
    ].join('')
  })
  // Grows with the boards: three give 850, and the last board ends at 780 + 40 = 820.
  const height = 190 + boards * 220
  return picture(
    width,
    height,
    box(0, 0, width, height, 0, '#DDE5F0'),
    box(36, 40, width - 72, 120, 12, '#1A6AFF'),
    words(`${first + 1} 号货架`, width / 2, 120, 56),
    ...rows,
  )
}

/** The pictures of the viewers, and the photos of their samples, by their paths. */
export const viewerDrawings = (): [string, Picture][] => [
  ...Object.entries(viewerPictures).map(([key, [file, width, height]]): [string, Picture] => [
    `packages/common/src/assets/${file}`,
    drawings[key as keyof typeof drawings](width, height),
  ]),
  ['samples/shelf-1', shelf(1220, 3, 0)],
  ['samples/shelf-2', shelf(740, 5, 1)],
  ['samples/shelf-3', shelf(900, 3, 2)],
]
