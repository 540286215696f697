/**
 * Runs a task from a timer, after the current script has finished, and resolves the returned
 * promise afterwards; interaction handles and listeners have no effect.
 */
type Task = (() => unknown) | {run: () => unknown} | {gen: () => Promise<unknown>}

/** React Native's own waits for no interactions any more, either. */
export const InteractionManager = {
  Events: {interactionStart: 'interactionStart', interactionComplete: 'interactionComplete'},

  runAfterInteractions(task: Task) {
    let timer: ReturnType<typeof setTimeout> | undefined
    const done = new Promise<void>(resolve => {
      timer = setTimeout(async () => {
        // Only `gen` is waited for.
        if ('gen' in task) await task.gen()
        else if ('run' in task) task.run()
        else task()
        resolve()
      })
    })
    // Cancelled in time, the task never runs and the promise stays pending.
    return Object.assign(done, {cancel: () => clearTimeout(timer)})
  },

  createInteractionHandle: () => -1,
  clearInteractionHandle() {},
  addListener: () => ({remove() {}}),
  setDeadline() {},
}
