import {readFileSync} from 'node:fs'
import {createRequire, Module} from 'node:module'
import {join} from 'node:path'
import {configure} from '@testing-library/dom'
import {afterEach} from 'vitest'
import mendRenderer, {isRenderer} from './scripts/build/renderer.mjs'

// A busy machine is no fault of the code.
configure({asyncUtilTimeout: 10_000})

// Node.js reads React by itself, without the rules of the bundlers.
type Script = NodeJS.Module & {_compile(code: string, file: string): void}
const {extensions} = createRequire(import.meta.url)
const read = extensions['.js']
extensions['.js'] = (script, file) =>
  isRenderer(file) ? (script as Script)._compile(mendRenderer(readFileSync(file, 'utf8')), file) : read(script, file)

// Nor does it know the short paths of tsconfig.json.
const {paths = {}} = JSON.parse(readFileSync(join(import.meta.dirname, 'tsconfig.json'), 'utf8')).compilerOptions
const finder = Module as unknown as {_resolveFilename(path: string, ...rest: unknown[]): string}
const {_resolveFilename: find} = finder
finder._resolveFilename = (path, ...rest) => {
  const short = Object.keys(paths).find(name => path.startsWith(name.replace('*', '')))
  const whole = short && paths[short][0].replace('*', path.slice(short.length - 1))
  return find(whole ? join(import.meta.dirname, whole) : path, ...rest)
}

for (const kind of ['.png', '.jpg', '.jpeg', '.gif', '.webp']) {
  extensions[kind] = (script, file) => {
    script.exports = {uri: file}
  }
}

// Nothing has a size here, and navigators ask for theirs.
class NoSizes {
  observe() {}
  unobserve() {}
  disconnect() {}
}
globalThis.ResizeObserver ??= NoSizes
globalThis.matchMedia ??= () => ({matches: false, addEventListener() {}, removeEventListener() {}}) as never

type Page = {window: Window; virtualConsole: import('node:events')}
const {jsdom} = globalThis as unknown as {jsdom?: Page}

// Node.js has one of its own from version 25 on, which keeps nothing.
if (jsdom) globalThis.localStorage = jsdom.window.localStorage

// A request that a test lets fail goes into that test's log, which is shown only when the test fails.
jsdom?.virtualConsole.removeAllListeners('jsdomError').on('jsdomError', error => console.error(error.stack))

// A phone draws no words outside a text, and the browser only logs them. Thrown at once, they would end in a boundary.
let bareWords: string[] = []
const {error} = console
console.error = (...line) => {
  if (/^Unexpected text node: (?!\. A text)/.test(line[0])) bareWords.push(line[0])
  error(...line)
}
afterEach(() => {
  const [first] = bareWords
  bareWords = []
  if (first) throw new Error(first)
})
