import {type End, systemWindows} from '@tamo/phone/system-windows'
import {createStore} from 'zustand/vanilla'
import {floatingStore} from './store'
import {ask, ended, isPinned, isQuiet, lose, type OrderedWindow, refused, settle, topmost} from './windowOrder'

type Windows = OrderedWindow[]
type Timer = ReturnType<typeof setTimeout>

/** In ms. No window takes longer to go, so nothing waits longer for one that doesn't tell. */
const longest = 1000
/** In ms. What a picker takes to go, on most phones. */
const briefest = 600
/** In ms, for a window to tell that it has come in. Doubled on a phone that tells later, or each would go and come again. */
let patience = 1500
/** Each further try gets more, up to this. */
const mostPatience = 6000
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
    // Not before its content has been drawn, which may take long.
    const wait = () => limits.set(id, setTimeout(withdraw, patienceWith(id), id))
    if (stage === 'opening') limits.set(id, setTimeout(wait))
  }
  // What is closed and opened at once is told piece by piece, and only the whole shows who goes first.
  if (act !== settle) Promise.resolve().then(() => change(settle))
}

const patienceWith = (id: string) => Math.min(patience * 2 ** (windowOf(id)?.failures ?? 0), mostPatience)

const withdraw = (id: string) => change(windows => refused(windows, id))

/** Whoever opens something else has mostly closed what was in the way of refused windows: their next try begins now. */
function hurry() {
  for (const {id, failures} of windowStore.getState().windows) if (failures) withdraw(id)
}

// What is asked waits for a refused sheet that it would lie in.
floatingStore.subscribe(({entries}, before) => {
  if (entries.length > before.entries.length && entries.at(-1)?.layer === 'dialog') hurry()
})

export function askForWindow(id: string, wanted: boolean, under?: string) {
  if (wanted) hurry()
  change(windows => ask(windows, id, wanted, under))
}

export function windowEnded(id: string, stage: 'opening' | 'leaving') {
  const {stage: now, failures} = windowOf(id) ?? {}
  if (stage === 'opening' && now === 'leaving' && failures) patience = Math.min(patience * 2, mostPatience)
  change(windows => ended(windows, id, stage))
}

/** Nobody hears of its end any more. */
export const loseWindow = (id: string) =>
  change(windows => lose(windows, id), windowOf(id)?.stage === 'open' ? moment : longest)

/** In ms. Whoever seems to pick for longer has mostly done so, and nobody told. */
const longestPick = 600_000

const picker = 'picker'

async function openAmongOurs<Result>(show: () => Promise<Result>, end: End) {
  hurry()
  // What closes together with the call is told a little later.
  do await new Promise(done => setTimeout(done, moment))
  while (!isQuiet(windowStore.getState().windows))
  if (end === 'unknown') return show()

  change(windows => {
    const others = windows.filter(({id}) => id !== picker)
    return [...others, {id: picker, under: topmost(others)?.id, wanted: true, stage: 'open', foreign: true}]
  })
  const leave = () => change(windows => lose(windows, picker))
  // Forgotten over a sheet, where it may lie all day, it would keep that there for good.
  const limit = setTimeout(() => isPinned(windowStore.getState().windows) || leave(), longestPick)
  let pause = briefest
  try {
    const answer = await show()
    pause = longest
    return answer
  } finally {
    clearTimeout(limit)
    leave()
    if (end === 'gone') windowEnded(picker, 'leaving')
    // With the answer, its caller may take away the sheet beneath. Without a choice the person goes on there at once.
    else await new Promise(done => setTimeout(done, pause))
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
