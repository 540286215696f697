/*
 * Checks the imports of all source files but tests against the floors: `importsIn` lists them,
 * `faultOf` judges each, and any fault is printed and makes the process exit with 1.
 */
import {readdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {importsIn} from './imports'
import {faultOf} from './rule'

const root = join(import.meta.dirname, '../..')

/**
 * Backslashes become slashes, since `faultOf` compares paths written with slashes.
 */
const files = ['packages', 'src', 'remotes'].flatMap(folder =>
  readdirSync(join(root, folder), {recursive: true})
    .map(path => `${folder}/${String(path).replaceAll('\\', '/')}`)
    .filter(path => /\.(tsx?|jsx?)$/.test(path) && !path.includes('.test.')),
)

const faults = files.flatMap(file =>
  importsIn(file, readFileSync(join(root, file), 'utf8')).flatMap(({from, typesOnly}) => {
    const fault = faultOf(file, from, typesOnly)
    return fault ? [`${file} imports '${from}': ${fault}.`] : []
  }),
)
for (const fault of faults) console.error(fault)
process.exitCode = faults.length ? 1 : 0
