import {readFileSync} from 'node:fs'

/** What the file of BUILD_SETTINGS=path.json names. */
export function ownSettings() {
  const path = process.env.BUILD_SETTINGS
  if (!path) return {}
  try {
    return JSON.parse(readFileSync(path, 'utf8'))
  } catch {
    // The parser's own message would quote what stands at the fault, such as a secret.
    throw new Error(`BUILD_SETTINGS: ${path} is missing, or isn't valid JSON.`)
  }
}

/** Such a build gets nothing from the stand-ins, neither settings nor their signing key. */
export const isForRealServices = () => 'apiUrl' in ownSettings()
