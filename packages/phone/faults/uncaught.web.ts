type Handler = ReturnType<typeof ErrorUtils.getGlobalHandler>

/** Hears after the app: an application's own, as on phones. */
let next: Handler = () => {}
let heard: (error: unknown) => void = () => {}

function tellNext(error: unknown) {
  try {
    next(error, false)
  } catch {
    console.warn('a fault that could not be reported:', error)
  }
}

function report(error: unknown) {
  heard(error)
  tellNext(error)
}

Object.assign(globalThis, {
  ErrorUtils: {
    getGlobalHandler: () => next,
    setGlobalHandler(handler: Handler) {
      next = handler
    },
    // Some applications report each error of the log here.
    reportError: tellNext,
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
