type Tracker = {allRejections: boolean; onUnhandled(id: number, reason: unknown): void}
type Engine = {enablePromiseRejectionTracker?(tracker: Tracker): void} | null

/**
 * Hears whatever nobody has caught. React Native would end a released app over it, and with it all that was typed on
 * other pages; meanwhile that goes on. Returns the operation that ends both.
 */
export function hearFaults(hear: (error: unknown) => void) {
  const {getGlobalHandler, setGlobalHandler} = ErrorUtils
  const report = getGlobalHandler()
  let next = report
  setGlobalHandler((error, isFatal) => {
    try {
      // Some applications report each error of the log as a fault.
      if (isFatal || next === report) hear(error)
      next(error, __DEV__ && isFatal && next === report)
    } catch {
      // It fails over a message that is no text, and what fails here ends the app after all. As an error of the log it
      // could come back.
      console.warn('a fault that could not be reported:', error)
    }
  })
  // An application's own handler would take this one's place, for all pages. It hears afterwards.
  Object.assign(ErrorUtils, {
    getGlobalHandler: () => next,
    setGlobalHandler(handler: typeof report) {
      next = handler
    },
  })
  // In development, React Native listens itself.
  if (!__DEV__) {
    const engine: Engine = HermesInternal
    engine?.enablePromiseRejectionTracker?.({allRejections: true, onUnhandled: (_, reason) => hear(reason)})
  }
  return () => {
    Object.assign(ErrorUtils, {getGlobalHandler, setGlobalHandler})
    setGlobalHandler(report)
  }
}
