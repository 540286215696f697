import {create} from '@tamo/theme/stores'

/** Has a holder while the app is locked. */
export const useAppLock = create<{holder?: object}>(() => ({}))

export const unlockApp = () => useAppLock.setState({holder: undefined})

/**
 * Locks the whole app until `work` has ended, whatever its requests and those of others announce meanwhile. Work that
 * begins later takes the lock over: it is a step of the earlier one, or has overtaken it.
 */
export async function whileLocked<Result>(work: () => Promise<Result>): Promise<Result> {
  const holder = {}
  useAppLock.setState({holder})
  try {
    return await work()
  } finally {
    if (useAppLock.getState().holder === holder) unlockApp()
  }
}
