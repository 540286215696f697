/** Hears whatever nobody has caught. Returns the operation that ends it. */
export function hearFaults(hear: (error: unknown) => void) {
  // Chromium also tells of layouts that it puts off, without an error.
  const thrown = ({error}: ErrorEvent) => error && hear(error)
  const rejected = ({reason}: PromiseRejectionEvent) => hear(reason)
  addEventListener('error', thrown)
  addEventListener('unhandledrejection', rejected)
  return () => {
    removeEventListener('error', thrown)
    removeEventListener('unhandledrejection', rejected)
  }
}
