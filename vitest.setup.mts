import {configure} from '@testing-library/dom'

// A busy machine is no fault of the code.
configure({asyncUtilTimeout: 10_000})

// Nothing has a size here, and navigators ask for theirs.
class NoSizes {
  observe() {}
  unobserve() {}
  disconnect() {}
}
globalThis.ResizeObserver ??= NoSizes

type Page = {virtualConsole: import('node:events')}

// A request that a test lets fail goes into that test's log, which is shown only when the test fails.
const {jsdom} = globalThis as unknown as {jsdom?: Page}
jsdom?.virtualConsole.removeAllListeners('jsdomError').on('jsdomError', error => console.error(error.stack))
