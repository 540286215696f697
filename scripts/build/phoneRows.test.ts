/*
 * Plays builds, releases and step-backs on plain tables of rows, and compares what phones would
 * choose. A result has two letters for an app, the one without a gray rule first: in "ACBC", 3.2.0
 * gets A and C, 3.3.0 gets B and C.
 */
import {expect, test} from 'vitest'
import {chooseVersion} from '../../packages/remote/versions/rules'
import {type Rows, released, takenBack, withStep, withVersion} from './phoneRows'

/** What phones choose, one app after the other, each without a gray rule and with one. */
const chosen = (rows: Rows, apps: string[]) =>
  apps
    .flatMap(appVersion => [false, true].map(gray => chooseVersion(rows, {branch: 'prod', appVersion}, gray)))
    .join('')

test('each app keeps the applications that were built along with it, with a gray rule as well as without', () => {
  const first = withVersion('A', ['3.1.0'])
  // App 3.0.0 has no rows of its own and reads "prod", which keeps the first version, A.
  const rows = withVersion('C', ['3.3.0', '3.3.1'], withVersion('B', ['3.2.0'], first))
  expect(chosen(rows, ['3.0.0', '3.1.0', '3.2.0', '3.3.0', '3.3.1'])).toBe('AAAABBCCCC')
})

test('a release reaches the apps that can run it, and goes back to what each of them had', () => {
  let rows: Rows = withVersion('B', ['3.3.0'], withVersion('A', ['3.2.0']))
  let steps: Rows[] = []
  const release =
    (version: string, apps: string[], isGray = false) =>
    () => {
      // Before the rows change, as the step holds what everybody had until then.
      steps = withStep(rows, steps)
      rows = released(version, apps, isGray, rows)
    }
  const back = () => {
    const before = takenBack(rows, steps)
    if (before) ({rows, steps} = before)
  }
  const newApp = () => {
    steps = withStep(rows, steps)
    rows = withVersion('C', ['3.4.0'], rows)
  }
  const both = ['3.2.0', '3.3.0']
  // The first `back` skips the step that `newApp` left: C for both apps would change nothing.
  const rounds: [() => void, string][] = [
    [release('C', both, true), 'ACBC'],
    [release('C', both), 'CCCC'],
    [newApp, 'CCCC'],
    [back, 'AABB'],
    [release('D', ['3.3.0']), 'AADD'],
    [release('E', both, true), 'AEDE'],
    [back, 'AADD'],
    [back, 'AABB'],
    [back, 'AABB'],
  ]
  for (const [round, expected] of rounds) {
    round()
    expect(chosen(rows, both)).toBe(expected)
  }
})
