/** Runs a task once the app has nothing more urgent to do. Returns the operation that cancels it. */
export type AfterInteractions = (task: () => void) => () => void

/** Milliseconds; an animation without an end must not hold a task back for good. */
export const longestWait = 300
