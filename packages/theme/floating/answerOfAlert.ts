import {alertId, floating, floatingStore} from './store'

/** Whether the person confirms the alert that `open` shows. False also when another is in the way, or it is taken away. */
export const answerOfAlert = (open: (yes: () => void, no: () => void) => void) =>
  new Promise<boolean>(answer => {
    const no = () => answer(false)
    if (floating.isActive(alertId)) return no()
    open(() => answer(true), no)
    if (!floating.isActive(alertId)) return
    const stop = floatingStore.subscribe(() => {
      if (floating.isActive(alertId)) return
      stop()
      // An alert closes before its handler runs.
      Promise.resolve().then(no)
    })
  })
