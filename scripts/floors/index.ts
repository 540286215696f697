import {readdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {faultOf} from './rule'

const root = join(import.meta.dirname, '../..')
const imports = /(?:\b(?:im|ex)port (type) [^'=]*)?\b(?:from|import|require)\s*\(?\s*'([^']+)'/g

const files = ['packages', 'src', 'remotes'].flatMap(folder =>
  readdirSync(join(root, folder), {recursive: true})
    .map(path => `${folder}/${String(path).replaceAll('\\', '/')}`)
    .filter(path => /\.tsx?$/.test(path) && !path.includes('.test.')),
)

const faults = files.flatMap(file =>
  [...readFileSync(join(root, file), 'utf8').matchAll(imports)].flatMap(([, typesOnly, imported]) => {
    const fault = faultOf(file, imported, Boolean(typesOnly))
    return fault ? [`${file} imports '${imported}': ${fault}.`] : []
  }),
)
for (const fault of faults) console.error(fault)
process.exitCode = faults.length ? 1 : 0
