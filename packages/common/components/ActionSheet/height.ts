const row = 49
/** The cancel row with the gap over it, and some air. */
const rest = 65
const header = 14

/** The share of the window that a sheet needs for its rows. */
export function percentOfRows(rows: number, hiddenHeader: boolean, bottomInset: number, windowHeight: number) {
  const height = rows * row + rest + bottomInset + (hiddenHeader ? 0 : header)
  return Number((height / windowHeight).toFixed(4))
}
