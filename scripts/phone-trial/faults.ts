import assert from 'node:assert/strict'

type Handler = (error: unknown, isFatal: boolean) => void

export type PhoneWithFaults = {
  ErrorUtils: {
    reportFatalError(error: unknown): void
    getGlobalHandler(): Handler
    setGlobalHandler(handler: Handler): void
  }
}

const noted: string[] = []

export const faultModules = (end: (why: unknown) => void) => ({
  ExceptionsManager: {
    reportException: ({isFatal, message}: {isFatal: boolean; message: string}) => void (isFatal && end(message)),
  },
  CrashReporterModule: {leaveBreadcrumb: (text: string) => void noted.push(text)},
})

/** The phone hands over what a press or a timer has thrown, and the app goes on. */
export function tryFaults({ErrorUtils}: PhoneWithFaults) {
  const reply = Object.assign(new Error(), {message: {code: 500}})
  for (const error of [new Error('a press failed'), reply, undefined]) ErrorUtils.reportFatalError(error)
  assert(noted.some(text => text.includes('a press failed')))

  // An application's own handler hears beside the app's.
  const heard: unknown[] = []
  const before = ErrorUtils.getGlobalHandler()
  ErrorUtils.setGlobalHandler((_, isFatal) => heard.push(isFatal))
  ErrorUtils.reportFatalError(new Error('a timer failed'))
  assert(noted.some(text => text.includes('a timer failed')))
  assert.deepEqual(heard, [false])
  ErrorUtils.setGlobalHandler(before)
}
