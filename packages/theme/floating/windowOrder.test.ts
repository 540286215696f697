/*
 * Plays short stories of windows and compares the stages in which they end. Every move turns one
 * list of windows into the next, and `settle` runs after each moment, so neither a phone nor a
 * timer is needed. The stories name the moves by the keys of `moves`.
 */
import {expect, test} from 'vitest'
import {ask, ended, isQuiet, lose, type OrderedWindow, settle} from './windowOrder'

type Windows = OrderedWindow[]

/**
 * Each move gets the windows, then the words of the story. For `pick` the first word is the window
 * beneath, since the picker's own id is fixed: `pick sheet` lays it over the sheet, already open.
 */
const moves: Record<string, (windows: Windows, id: string, under?: string) => Windows> = {
  open: (windows, id, under) => ask(windows, id, true, under),
  close: (windows, id) => ask(windows, id, false),
  shown: (windows, id) => ended(windows, id, 'opening'),
  gone: (windows, id) => ended(windows, id, 'leaving'),
  lose,
  pick: (windows, under) => [...windows, {id: 'picker', under, wanted: true, stage: 'open', foreign: true}],
}

/** What "+" joins happens in one moment. */
const after = (story: string) =>
  story.split(', ').reduce<Windows>((windows, moment) => {
    // Joined steps all happen before `settle`. With `close sheet + close alert` the sheet finds an
    // alert that is closing too, and just waits. Settled in between, it would find one that stays,
    // and turn empty.
    const steps = moment.split(' + ').map(step => step.split(' '))
    return settle(steps.reduce((all, [move, id, under]) => moves[move](all, id, under), windows))
  }, [])

const sheet = 'open sheet, shown sheet'
/**
 * Both windows have come in here. Without `shown` a window stays at `opening`, and nothing opens
 * over it.
 */
const alert = `${sheet}, open alert sheet, shown alert`

// Each row has a name, a story and the outcome. In "one that is opened again", `gone sheet` sets
// the leaving sheet back to waiting, and as it is wanted once more, `settle` opens it in the same
// moment. In "until that has gone", the alert's end lets the empty sheet leave, and its own end
// drops it from the list, so nothing is left to tell.
test.each([
  ['over one that stays, the next opens at once', `${sheet}, open alert sheet`, 'sheet open, alert opening'],
  ['beside one that stays, it waits', `${sheet}, open other`, 'sheet open, other waiting'],
  ['it waits for one that leaves', `${sheet}, close sheet + open next`, 'sheet leaving, next waiting'],
  ['it opens when that has gone', `${sheet}, close sheet + open next, gone sheet`, 'next opening'],
  ['one that is opened again comes back', `${sheet}, close sheet, open sheet, gone sheet`, 'sheet opening'],
  ['one that closes before it has come in leaves after that', 'open sheet, close sheet', 'sheet opening'],
  ['one that never came is forgotten', `${sheet}, open other, close other`, 'sheet open'],
  ['of two that close, the upper leaves first', `${alert}, close sheet + close alert`, 'sheet open, alert leaving'],
  ['then the lower', `${alert}, close sheet + close alert, gone alert`, 'sheet leaving'],
  ['under one that stays, it is empty', `${alert}, close sheet`, 'sheet empty, alert open'],
  ['until that has gone', `${alert}, close sheet, close alert, gone alert, gone sheet`, ''],
  ['opened again, it is full', `${alert}, close sheet, open sheet`, 'sheet open, alert open'],
  [
    'nothing opens over one that has closed',
    `${sheet}, close sheet + open alert sheet`,
    'sheet leaving, alert waiting',
  ],
  [
    'a page takes all its windows along',
    `${alert}, lose sheet + open next`,
    'sheet leaving, alert leaving, next waiting',
  ],
  [
    'a sheet is empty while the picker leaves',
    `${sheet}, pick sheet, lose picker + close sheet`,
    'sheet empty, picker leaving',
  ],
])('%s', (_, story, outcome) => {
  // An empty window is still at stage `open`, so being empty is told in place of the stage.
  const told = after(story).map(({id, stage, empty}) => `${id} ${empty ? 'empty' : stage}`)
  expect(told.join(', ')).toBe(outcome)
})

// In turn: a sheet that opens, a sheet that leaves, and an empty sheet under an open alert. Only
// in the last does nothing move.
test('a picker waits for windows that come or go, not for one that lies empty', () => {
  expect(['open sheet', `${sheet}, close sheet`, `${alert}, close sheet`].map(after).map(isQuiet)).toEqual([
    false,
    false,
    true,
  ])
})
