/** What always stays free above a sheet, so that its backdrop can be pressed. */
const free = 128

export function sheetHeight(windowHeight: number, percent: number, bottomHeight?: number) {
  return Math.min(bottomHeight || windowHeight * percent, windowHeight - free)
}
