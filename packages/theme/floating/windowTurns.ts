import {type End, systemWindows} from '@tamo/phone/system-windows'
import {createStore} from 'zustand/vanilla'
import {ask, ended, isPinned, isQuiet, lose, type OrderedWindow, refused, settle, topmost} from './windowOrder'

type Windows = OrderedWindow[]
type Timer = ReturnType<typeof setTimeout>

/** In ms. No window takes longer to go, so nothing waits longer for one that doesn't tell. */
const longest = 1000
/** In ms, for a window to tell that it has come in. A slow phone may tell late: it must not go and come again and again. */
const patience = (failures = 0) => Math.min(1500 * 2 ** failures, 6000)
/** For what comes and goes without a motion. */
const moment = 100

export const windowStore = createStore<{windows: Windows}>(() => ({windows: []}))

const windowOf = (id: string, {windows} = windowStore.getState()) => windows.find(window => window.id === id)

const limits = new Map<string, Timer>()

function change(act: (windows: Windows) => Windows, limit = longest) {
  const before = windowStore.getState()
  const windows = act(before.windows)
  windowStore.setState({windows})
  for (const id of new Set([...before.windows, ...windows].map(({id}) => id))) {
    const stage = windowOf(id)?.stage
    if (stage === windowOf(id, before)?.stage) continue
    clearTimeout(limits.get(id))
    limits.delete(id)
    if (stage === 'leaving') limits.set(id, setTimeout(windowEnded, limit, id, stage))
    if (stage === 'opening') limits.set(id, setTimeout(withdraw, patience(windowOf(id)?.failures), id))
  }
  // What is closed and opened at once is told piece by piece, and only the whole shows who goes first.
  if (act !== settle) Promise.resolve().then(() => change(settle))
}

export const askForWindow = (id: string, wanted: boolean, under?: string) =>
  change(windows => ask(windows, id, wanted, under))

export const windowEnded = (id: string, stage: 'opening' | 'leaving') => change(windows => ended(windows, id, stage))

const withdraw = (id: string) => change(windows => refused(windows, id))

/** Nobody hears of its end any more. */
export const loseWindow = (id: string) =>
  change(windows => lose(windows, id), windowOf(id)?.stage === 'open' ? moment : longest)

/** In ms. Nobody picks for longer: its end was never told. */
const longestPick = 600_000

const picker = 'picker'

async function openAmongOurs<Result>(show: () => Promise<Result>, end: End) {
  // What closes together with the call is told a little later.
  do await new Promise(done => setTimeout(done, moment))
  while (!isQuiet(windowStore.getState().windows))
  if (end === 'unknown') return show()

  change(windows => [
    ...windows.filter(({id}) => id !== picker),
    {id: picker, under: topmost(windows)?.id, wanted: true, stage: 'open', foreign: true},
  ])
  const leave = () => change(windows => lose(windows, picker))
  const limit = setTimeout(leave, longestPick)
  try {
    return await show()
  } finally {
    clearTimeout(limit)
    leave()
    if (end === 'gone') windowEnded(picker, 'leaving')
    // With the answer, its caller may take away the sheet beneath.
    else await new Promise(done => setTimeout(done, longest))
  }
}

systemWindows.open = openAmongOurs
systemWindows.afterwards = act => {
  if (!isPinned(windowStore.getState().windows)) return act()
  const stop = windowStore.subscribe(({windows}) => {
    if (isPinned(windows)) return
    stop()
    act()
  })
}
