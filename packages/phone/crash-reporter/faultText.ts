/** Thrown may be anything, and a message may be a record. */
export function faultText(error: unknown) {
  const {stack, message} = Object(error)
  return String(stack || message || error).slice(0, 1000)
}
