type Tracker = {allRejections: boolean; onUnhandled(id: number, reason: unknown): void}
type Engine = {enablePromiseRejectionTracker?(tracker: Tracker): void} | null

/**
 * Hears whatever nobody has caught. React Native would end a released app over it, and with it all that was typed on
 * other pages; meanwhile that goes on. Returns the operation that ends both.
 */
export function hearFaults(hear: (error: unknown) => void) {
  const report = ErrorUtils.getGlobalHandler()
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    try {
      hear(error)
      report(error, __DEV__ && isFatal)
    } catch {
      // It fails over a message that is no text, and what fails here ends the app after all.
      console.error('a fault that could not be reported:', error)
    }
  })
  // In development, React Native listens itself.
  if (!__DEV__) {
    const engine: Engine = HermesInternal
    engine?.enablePromiseRejectionTracker?.({allRejections: true, onUnhandled: (_, reason) => hear(reason)})
  }
  return () => ErrorUtils.setGlobalHandler(report)
}
