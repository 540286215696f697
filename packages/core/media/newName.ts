let lastTime = 0

/** The time in milliseconds, and never twice the same. */
export function newTime() {
  lastTime = Math.max(Date.now(), lastTime + 1)
  return lastTime
}

export const newName = (suffix: string) => `${newTime()}.${suffix}`
