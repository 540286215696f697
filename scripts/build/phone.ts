import {execFile} from 'node:child_process'
import {readdir} from 'node:fs/promises'
import {promisify} from 'node:util'
import {root} from './browser.mjs'

const run = promisify(execFile)
const compilers: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
}

/** Builds the host's script for a phone, or a container's, and turns every script into Hermes bytecode. */
export async function buildForPhone(platform: 'android' | 'ios', container?: string) {
  const folder = container ? `out/remotes/${platform}/${container}` : `out/phone/${platform}`
  const entry = container ? 'remotes/entry.ts' : 'src/index.ts'
  const bundle = ['react-native', 'bundle', '--config', 'rspack.phone.mjs', '--dev', 'false']
  const output = ['--platform', platform, '--entry-file', entry, '--bundle-output', `${folder}/index.bundle`]
  const options = {cwd: root, env: {...process.env, CONTAINER: container ?? ''}, maxBuffer: 1 << 26}
  await run('npx', ['--no', ...bundle, ...output], options).catch(error => {
    throw new Error(`${folder} could not be built:\n${error.stdout}${error.stderr}`)
  })
  const compiler = `${root}/node_modules/hermes-compiler/hermesc/${compilers[process.platform]}`
  const scripts = (await readdir(`${root}/${folder}`)).filter(name => name.endsWith('.bundle'))
  for (const script of scripts) {
    const file = `${root}/${folder}/${script}`
    await run(compiler, ['-w', '-emit-binary', '-O', '-out', file.replace(/bundle$/, 'hbc'), file])
  }
  return folder
}
