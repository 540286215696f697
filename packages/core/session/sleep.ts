/**
 * Resolves to true after the delay; zero, like a missing number, becomes 10 ms.
 */
export const sleep = (milliseconds?: number) =>
  new Promise<true>(resolve => setTimeout(() => resolve(true), milliseconds || 10))
