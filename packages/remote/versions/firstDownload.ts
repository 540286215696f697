import {network} from '@tamo/phone/network'
import {hotUpdateBridge} from '../updater'

/** Its message tells a person why an application isn't on the phone. */
export class NotInstalledError extends Error {}

/** Checks that may still bring something, from their first question on. */
const checks = new Set<Promise<unknown>>()

/** The latest download that a check has planned for each application, and the checks that ran at that time. */
const planned = new Map<string, {run(): Promise<string>; ended: boolean; among: Set<unknown>}>()

export function underCheck<Result>(check: Promise<Result>) {
  checks.add(check)
  return check.finally(() => checks.delete(check))
}

/** Gives the operation that runs the download, once: at its turn, or earlier when somebody waits for it. */
export function plan(app: string, download: () => Promise<string>) {
  let running: Promise<string> | undefined
  const entry = {
    ended: false,
    among: new Set(checks),
    run() {
      running ??= download().finally(() => {
        entry.ended = true
      })
      return running
    },
  }
  planned.set(app, entry)
  return entry.run
}

/**
 * On a new phone an application may be opened before the first check has fetched it. Only checks decide what is fetched.
 * Fails when the application doesn't come.
 */
export async function firstDownload(app: string) {
  while (!(await hotUpdateBridge.getInstalledRemoteVersion(app))) {
    const own = planned.get(app)
    // A later check may succeed where the last one failed, and one that still runs fetches anew what a gap breaks off.
    const hope = async () =>
      [...checks].some(check => !own?.among.has(check)) || (checks.size > 0 && !(await network.isConnected()))
    if (own && !own.ended) await own.run()
    else if (await hope()) await new Promise(done => setTimeout(done, 100))
    else {
      const result = await own?.run()
      throw new NotInstalledError(result?.startsWith('下载失败') ? result : '应用尚未下载或已损坏，请重新加载')
    }
  }
}
