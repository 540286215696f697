type Rows = Record<string, string>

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
