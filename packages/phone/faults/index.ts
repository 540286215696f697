export {hearFaults} from './uncaught'

/**
 * Hands on what somebody else's code has thrown, as if nobody had caught it: the caller goes on with what it still has
 * to do, and development and tests stay loud.
 */
export function tellFault(error: unknown) {
  setTimeout(() => {
    throw error
  })
}
