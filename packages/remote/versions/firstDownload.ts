import {network} from '@tamo/phone/network'
import {hotUpdateBridge} from '../updater'
import {lastStartFailed} from './lastStart'

/** Its message tells a person why an application isn't on the phone. */
export class NotInstalledError extends Error {}

/** Checks that may still bring something, from their first question on. */
const checks = new Set<Promise<unknown>>()

/** What the latest check has planned for each application, a download or nothing, and the checks that ran at that time. */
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

/** Nobody is kept from an application for longer by a server that is silent. */
const patience = 60_000

const pause = (milliseconds: number) => new Promise<void>(done => setTimeout(done, milliseconds))

/** Whether a check runs that has yet to tell what it fetches of the application. */
const isLookedUp = (app: string) => [...checks].some(check => !planned.get(app)?.among.has(check))

async function latest(app: string) {
  while (isLookedUp(app)) await pause(100)
  await planned.get(app)?.run()
}

/** An application may have ended the last start: this time, what the check brings comes before it runs. */
export async function latestFirst(app: string) {
  if (await lastStartFailed()) await Promise.race([latest(app), pause(patience)])
}

/**
 * On a new phone an application may be opened before the first check has fetched it. Only checks decide what is fetched.
 * Fails when the application doesn't come.
 */
export async function firstDownload(app: string) {
  while (!(await hotUpdateBridge.getInstalledRemoteVersion(app))) {
    const own = planned.get(app)
    // A later check may succeed where the last one failed, and one that still runs fetches anew what a gap breaks off.
    const hope = async () => isLookedUp(app) || (checks.size > 0 && !(await network.isConnected()))
    if (own && !own.ended) await own.run()
    else if (await hope()) await pause(100)
    else {
      const result = await own?.run()
      throw new NotInstalledError(result?.startsWith('下载失败') ? result : '应用尚未下载或已损坏，请重新加载')
    }
  }
}
