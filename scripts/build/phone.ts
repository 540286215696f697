/*
 * Bundles a script for one platform with React Native's command, then compiles each bundle in the
 * folder to Hermes bytecode. The folder is emptied first and searched for machine paths last, and
 * its path is returned only when every step has passed.
 */
import {execFile} from 'node:child_process'
import {readdir, readFile, rm, writeFile} from 'node:fs/promises'
import {promisify} from 'node:util'
import {root} from './browser.mjs'
import {refuseMachinePaths} from './machinePaths'
import {codeOf} from './signing.mjs'

const run = promisify(execFile)
const compilers: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
}

/** Turns a script into Hermes bytecode, which also proves that a phone can read it. */
async function compile(folder: string, script: string) {
  const compiler = `${root}/node_modules/hermes-compiler/hermesc/${compilers[process.platform]}`
  // `index.bundle` gives `index.js` for the compiler, then `index.hbc`; the bundle itself stays.
  const plain = script.replace(/bundle$/, 'js')
  await writeFile(`${folder}/${plain}`, codeOf(await readFile(`${folder}/${script}`)))
  // The bytecode holds the name that the compiler is given.
  const options = ['-w', '-emit-binary', '-O', '-out', script.replace(/bundle$/, 'hbc'), plain]
  await run(compiler, options, {cwd: folder})
  await rm(`${folder}/${plain}`)
}

/** Builds the host's script for a phone, or a remote application's. */
export async function buildForPhone(platform: 'android' | 'ios', container = '', version = '') {
  const folder = container ? `out/remotes/${platform}/${container}` : `out/phone/${platform}`
  const entry = container ? 'remotes/entry.ts' : 'src/index.ts'
  const bundle = ['bundle', '--config', 'rspack.phone.mjs', '--dev', 'false']
  const output = ['--platform', platform, '--entry-file', entry, '--bundle-output', `${folder}/index.bundle`]
  // The tool is a process of its own, so container and version reach it through the environment.
  // It may print up to 64 MB (1 << 26 bytes) before it is stopped.
  const options = {cwd: root, env: {...process.env, CONTAINER: container, VERSION: version}, maxBuffer: 1 << 26}

  // Bundles of an earlier build would otherwise be compiled along with the new ones.
  await rm(`${root}/${folder}`, {recursive: true, force: true})
  const tool = `${root}/node_modules/react-native/cli.js`
  await run(process.execPath, [tool, ...bundle, ...output], options).catch(({stdout, stderr}) => {
    throw new Error(`${folder} could not be built:\n${stdout}${stderr}`)
  })
  const scripts = (await readdir(`${root}/${folder}`)).filter(name => name.endsWith('.bundle'))
  for (const script of scripts) await compile(`${root}/${folder}`, script)
  // Comes after compiling, so the bytecode is searched as well.
  await refuseMachinePaths(`${root}/${folder}`)
  return folder
}
