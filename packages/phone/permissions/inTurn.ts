let last: Promise<unknown> = Promise.resolve()

/** Android answers "blocked" to a request made while another prompt is open, so each waits for the one before. */
export function inTurn<T>(request: () => Promise<T>) {
  const answer = last.then(request)
  last = answer.catch(() => {})
  return answer
}
