import {alertId, floating, floatingStore} from './store'

/**
 * Whether the person confirms the alert that `open` shows. Undefined when they can't say: another is in the way, or it
 * is taken away.
 */
export const answerOfAlert = (open: (yes: () => void, no: () => void) => void) =>
  new Promise<boolean | undefined>(answer => {
    const unanswered = () => answer(undefined)
    if (floating.isActive(alertId)) return unanswered()
    open(
      () => answer(true),
      () => answer(false),
    )
    if (!floating.isActive(alertId)) return
    const stop = floatingStore.subscribe(() => {
      if (floating.isActive(alertId)) return
      stop()
      // An alert closes before its handler runs.
      Promise.resolve().then(unanswered)
    })
  })
