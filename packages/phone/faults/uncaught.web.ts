type Handler = ReturnType<typeof ErrorUtils.getGlobalHandler>

/** Hears after the app: an application's own, as on phones. */
let next: Handler = () => {}
let heard: (error: unknown) => void = () => {}

function report(error: unknown) {
  heard(error)
  next(error, false)
}

Object.assign(globalThis, {
  ErrorUtils: {
    getGlobalHandler: () => next,
    setGlobalHandler(handler: Handler) {
      next = handler
    },
    reportError: report,
    reportFatalError: report,
  },
})

/** Hears whatever nobody has caught. Returns the operation that ends it. */
export function hearFaults(hear: (error: unknown) => void) {
  heard = hear
  // Chromium also tells of layouts that it puts off, without an error.
  const thrown = ({error}: ErrorEvent) => error && report(error)
  const rejected = ({reason}: PromiseRejectionEvent) => hear(reason)
  addEventListener('error', thrown)
  addEventListener('unhandledrejection', rejected)
  return () => {
    removeEventListener('error', thrown)
    removeEventListener('unhandledrejection', rejected)
  }
}
