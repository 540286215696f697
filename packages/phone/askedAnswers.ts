/** Another app answers by a link, which anybody can write: an answer counts only after a request, and once. */
export function askedAnswers() {
  let asked = false
  return {
    ask() {
      asked = true
    },
    ifAsked:
      <Answer>(take: (answer: Answer) => void) =>
      (answer: Answer) => {
        if (!asked) return
        // All who listen hear the same answer.
        queueMicrotask(() => {
          asked = false
        })
        take(answer)
      },
  }
}
