import {isDeepStrictEqual} from 'node:util'

export type Rows = Record<string, string>

/**
 * The rows of the phones' version table that only apps with these version names read, also for people with a gray rule.
 * An app without a name reads the common one.
 */
export const ownRows = (versionNames: string[]) =>
  versionNames.length ? versionNames.flatMap(name => [`prod-${name}`, `prod-gray-${name}`]) : ['prod']

/** An application's rows with a version that was built along with these apps. Older apps keep what they can run. */
export const withVersion = (version: string, versionNames: string[], before: Rows = {}): Rows => ({
  ...before,
  prod: before.prod || version,
  ...Object.fromEntries(ownRows(versionNames).map(row => [row, version])),
})

/** Version names of the apps that have rows of their own. */
export const appsIn = (rows: Rows) => [
  ...new Set(Object.keys(rows).flatMap(row => /^prod-(?!gray$)(?:gray-)?(.+)/.exec(row)?.[1] ?? [])),
]

/** An application's rows with a version for whoever has one of these apps, or only for chosen people among them. */
export const released = (version: string, versionNames: string[], isGray: boolean, before: Rows = {}): Rows => ({
  ...before,
  ...Object.fromEntries(
    ownRows(versionNames)
      .filter(row => !isGray || row.startsWith('prod-gray-'))
      .map(row => [row, version]),
  ),
})

/** What everybody has, by the version name of the app. */
const forEverybody = (rows: Rows) =>
  Object.fromEntries(appsIn(rows).flatMap(name => (rows[`prod-${name}`] ? [[name, rows[`prod-${name}`]]] : [])))

/** What everybody had, the latest first, with what they have now. What chosen people tried before is no step of its own. */
export function withStep(rows: Rows, steps: Rows[] = []) {
  const now = forEverybody(rows)
  return isDeepStrictEqual(now, steps[0]) ? steps : [now, ...steps].slice(0, 20)
}

const withStepBack = (rows: Rows, step: Rows) =>
  Object.entries(step).reduce((all, [name, version]) => released(version, [name], false, all), rows)

/**
 * The rows once the latest release is taken back, from chosen people as well, and the steps that are left. An app that has
 * had no other version keeps its own; nothing when that goes for all. A new app alone is no release to take back.
 */
export function takenBack(rows: Rows, steps: Rows[] = []) {
  const last = steps.findIndex(step => !isDeepStrictEqual(withStepBack(rows, step), rows))
  return last < 0 ? undefined : {rows: withStepBack(rows, steps[last]), steps: steps.slice(last + 1)}
}
