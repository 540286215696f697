import {box, disc, type Picture, picture, slope, symbol} from './svg'

/** Colour of each business system, light to deep; BI stands for the reports. */
const colors = {
  BPM: ['#5E9BFF', '#1A6AFF'],
  ERP: ['#4AD9A6', '#17AE7B'],
  FSS: ['#FF9BB0', '#EC4F73'],
  BMS: ['#AE95FF', '#7453EC'],
  SMS: ['#7FA4FF', '#4566F2'],
  HRS: ['#FFD163', '#F3A11B'],
  SCM: ['#D7A0FF', '#A456EE'],
  WMS: ['#55BCFF', '#2378F3'],
  TMS: ['#5ED6F2', '#1C9FD6'],
  WCS: ['#8CA9D8', '#5274B5'],
  KMS: ['#FFC65C', '#EE9420'],
  OMS: ['#FFB070', '#EE7426'],
  KWINT: ['#5CB6FF', '#3383F6'],
  CRM: ['#FF9F8F', '#EE5A4A'],
  EMS: ['#FFBB5E', '#F0851A'],
  SDS: ['#FFA77E', '#F0652F'],
  DMS: ['#52DDC8', '#14A796'],
  FSMS: ['#93DC74', '#4CAF36'],
  MEM: ['#FF9ED3', '#E2539F'],
  MDM: ['#8FB3E8', '#4F7FC9'],
  IM: ['#5CDCE0', '#15A5B4'],
  BI: ['#6C97FF', '#3A5CF0'],
} satisfies Record<string, [string, string]>

export type System = keyof typeof colors

/** The symbol shows the thing, the mark in its corner what is done with it. */
export type TileMotif = [system: System, symbol: string, mark?: string]

/** A tile of the workbench: the system's colour and a white symbol. Logos are tiles with free space at both sides. */
export function tile([system, drawing, mark]: TileMotif, width: number, height: number): Picture {
  const [light, deep] = colors[system]
  const side = height * 0.92
  const [x, y] = [width / 2, height / 2]
  const size = side * 0.62
  const shift = mark ? side * 0.05 : 0
  const [markX, markY] = [x + side * 0.21, y + side * 0.21]
  return picture(
    width,
    height,
    `<defs>${slope('tile', light, deep)}<clipPath id="edge">${box(x - side / 2, y - side / 2, side, side, side * 0.29, '#000')}</clipPath></defs>`,
    '<g clip-path="url(#edge)">',
    box(x - side / 2, y - side / 2, side, side, 0, 'url(#tile)'),
    disc(x - side * 0.3, y - side * 0.52, side * 0.62, '#FFFFFF', 0.13),
    symbol(drawing, x - shift, y - shift + side * 0.035, size, deep, 'opacity="0.45"'),
    symbol(drawing, x - shift, y - shift, size),
    ...(mark
      ? [
          disc(markX, markY, side * 0.22, deep),
          disc(markX, markY, side * 0.185, '#FFFFFF'),
          symbol(mark, markX, markY, side * 0.28, deep),
        ]
      : []),
    '</g>',
  )
}
