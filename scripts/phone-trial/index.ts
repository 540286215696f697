import {execFile} from 'node:child_process'
import {promisify} from 'node:util'
import {root} from '../build/browser.mjs'
import {startHost} from '../host'

const run = promisify(execFile)

/** Starts the built app as each phone does, without a phone. Fails with what went wrong when its pages don't show. */
export async function tryOnPhones() {
  const host = await startHost()
  const start = async (platform: string) => {
    const script = ['--import', 'tsx', 'scripts/phone-trial/trial.ts', platform, host.services.url]
    await run(process.execPath, script, {cwd: root, timeout: 120_000, killSignal: 'SIGKILL'}).catch(error => {
      throw new Error(`The app does not run on ${platform}:\n${error.stderr || error}`)
    })
  }
  try {
    await Promise.all(['android', 'ios'].map(start))
  } finally {
    await host.close()
  }
}
