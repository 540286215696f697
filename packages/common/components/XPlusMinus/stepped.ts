export type StepValue = string | number | null | undefined

function moved(text: string, step: 1 | -1, max: number) {
  const point = text.indexOf('.')
  if (point < 0) return String(Number(text) + step)
  const whole = Number(text.slice(0, point))
  if (whole === 0 && step < 0) return '0'
  if (max && whole >= max && step > 0) return max
  // The decimals stay as they were typed.
  return `${whole + step}${text.slice(point)}`
}

/** The value after a press, or nothing where the press leads out of bounds. A `max` of 0 is no bound. */
export function stepped(value: StepValue, step: 1 | -1, max = 0) {
  const result = moved(String(value ?? ''), step, max)
  const number = Number(result)
  if (Number.isNaN(number)) console.log('请输入有效数字')
  return number >= 0 && !(max && number > max) ? result : undefined
}
