import {execSync} from 'node:child_process'
import {existsSync, readFileSync} from 'node:fs'
import {delimiter, join} from 'node:path'
import {type Browser, chromium, type LaunchOptions} from 'playwright-core'

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'microsoft-edge-stable']

const places = [
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  `${process.env.LOCALAPPDATA}\\Chromium\\Application\\chrome.exe`,
]

/** Chromium and its kin, in the order in which they are tried. The library knows where Chrome and Edge are installed. */
function browsers(): LaunchOptions[] {
  if (process.env.CHROMIUM) return [{executablePath: process.env.CHROMIUM}]
  const folders = process.env.PATH?.split(delimiter) ?? []
  const onPath = names.flatMap(name => folders.map(folder => join(folder, name)))
  return [
    ...[...onPath, ...places].filter(existsSync).map(executablePath => ({executablePath})),
    ...['chrome', 'msedge', 'chromium'].map(channel => ({channel})),
  ]
}

/** Starts the first browser of the machine that starts. */
async function startAny(args?: string[]): Promise<Browser | undefined> {
  for (const browser of browsers()) {
    try {
      // Without a language Linux gives it no file with a Chinese name.
      const env = {...process.env, LC_ALL: 'C.UTF-8'}
      // People have scroll bars.
      const ignoreDefaultArgs = ['--hide-scrollbars']
      // A machine that is busy with other things takes its time.
      return await chromium.launch({...browser, args, env, ignoreDefaultArgs, timeout: 120_000})
    } catch {}
  }
}

const onLinux = process.platform === 'linux'
const isRoot = process.getuid?.() === 0
const isDebian = () => existsSync('/etc/os-release') && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'))

function run(command: string) {
  try {
    const env = {...process.env, DEBIAN_FRONTEND: 'noninteractive'}
    return execSync(command, {encoding: 'utf8', stdio: 'pipe', env})
  } catch {
    return ''
  }
}

function installPackages(packages: string) {
  console.log(`Installing ${packages} …`)
  run('apt-get update -qq')
  run(`apt-get install -y -qq ${packages}`)
}

function download() {
  console.log('Downloading Chromium …')
  run('playwright-core install --no-shell chromium')
  if (onLinux && isRoot) run('playwright-core install-deps chromium')
}

/** Sees to a browser that starts and to a Chinese font, and installs what the machine lacks. */
export async function prepareBrowser() {
  if (onLinux && !run('fc-list :lang=zh')) {
    if (isRoot) installPackages('fontconfig fonts-noto-cjk')
    else console.log('No font here has Chinese characters; the pictures of failed journeys will show boxes.')
  }
  const installers = [...(onLinux && isRoot && isDebian() ? [() => installPackages('chromium')] : []), download]
  for (const install of [() => {}, ...(process.env.CHROMIUM ? [] : installers)]) {
    install()
    const browser = await startAny()
    if (browser) return browser.close()
  }
  throw noBrowser()
}

const noBrowser = () =>
  new Error(
    process.env.CHROMIUM
      ? `CHROMIUM names no browser that starts: ${process.env.CHROMIUM}`
      : 'The journeys need a browser, and none could be installed: install Chromium, Chrome or Edge, or name one in CHROMIUM=/path.',
  )

export async function startBrowser(args?: string[]) {
  const browser = await startAny(args)
  if (!browser) throw noBrowser()
  return browser
}
