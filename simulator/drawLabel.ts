import type {LabelCommand} from '@tamo/phone/printer/types'
import {encode} from 'uqr'
import {element} from './elements'

// In dots, eight to the millimetre: a roll of 75 mm, and every font equally high.
const [width, fontHeight] = [600, 24]

/** Carries the steps out as a printer does, from the first to the last. */
export function drawLabel(steps: LabelCommand[]) {
  const height = Number(steps.find(({type}) => type === 'printAreaSize')?.value[3]) || 320
  const canvas = element('canvas', {width, height})
  const pen = canvas.getContext('2d') as CanvasRenderingContext2D
  let [bold, align] = [false, 'LEFT']
  pen.fillStyle = '#fff'
  pen.fillRect(0, 0, width, height)
  pen.fillStyle = '#000'

  function text(x: number, y: number, words: string) {
    pen.font = `${bold ? 'bold ' : ''}${fontHeight}px ${getComputedStyle(document.body).fontFamily}`
    pen.textBaseline = 'middle'
    const free = width - x - pen.measureText(words).width
    pen.fillText(words, x + ({CENTER: free / 2, RIGHT: free}[align] ?? 0), y + fontHeight / 2 + 2)
  }

  function qrCode(x: number, y: number, unit: number, data: string) {
    // More than the largest code holds: a printer leaves it out.
    if (new Blob([data]).size > 2331) return
    for (const [row, dots] of encode(data, {ecc: 'M', border: 0}).data.entries())
      for (const [column, dark] of dots.entries()) if (dark) pen.fillRect(x + column * unit, y + row * unit, unit, unit)
  }

  /** A level line grows downwards, any other to the right. */
  function line([x0, y0, x1, y1, thickness]: number[], inverse: boolean) {
    const [right, down] = y0 === y1 ? [0, thickness] : [thickness, 0]
    pen.save()
    if (inverse) Object.assign(pen, {globalCompositeOperation: 'difference', fillStyle: '#fff'})
    pen.fill(new Path2D(`M${x0} ${y0}L${x1} ${y1}l${right} ${down}L${x0 + right} ${y0 + down}z`))
    pen.restore()
  }

  function box([x0, y0, x1, y1, thickness]: number[]) {
    pen.lineWidth = thickness
    pen.strokeRect(x0 + thickness / 2, y0 + thickness / 2, x1 - x0 - thickness, y1 - y0 - thickness)
  }

  for (const {type, command, value} of steps) {
    const numbers = value.map(Number)
    if (type === 'setBold') bold = value[0] === '1'
    else if (type === 'align') align = command
    else if (type === 'text') text(numbers[2], numbers[3], value[4])
    else if (type === 'printQR') qrCode(numbers[0], numbers[1], numbers[3], value[4])
    else if (type === 'line' || type === 'inverseLine') line(numbers, type === 'inverseLine')
    else if (type === 'box') box(numbers)
  }
  return canvas
}
