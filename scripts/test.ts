/*
 * Runs types, lint, unit tests and browser journeys in turn, and ends at the first failure; an
 * argument skips straight to the journeys and is handed to them.
 */
import {spawnSync} from 'node:child_process'
import {buildBrowser} from './build/all'
import {runJourneys} from './journeys'
import {prepareBrowser} from './journeys/chromium'

function step(title: string, command: string) {
  console.log(`\n— ${title}`)
  const {status} = spawnSync(command, {stdio: 'inherit', shell: true})
  // The status is null when a signal ended the command.
  if (status !== 0) process.exit(status ?? 1)
}

const [wanted] = process.argv.slice(2)
await prepareBrowser().catch(error => {
  console.error(error.message)
  process.exit(1)
})
if (!wanted) {
  step('types', 'tsc -p .')
  step('lint', 'npm run lint --silent')
  step('unit tests', 'vitest run --reporter minimal')
}
console.log('\n— journeys in Chromium')
await buildBrowser()
/**
 * A caught error leaves undefined here, which exits with 1.
 */
const passed = await runJourneys(wanted).catch(error => console.error(error.message))
process.exit(passed ? 0 : 1)
