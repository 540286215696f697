import {existsSync, readdirSync, readFileSync, writeFileSync} from 'node:fs'

const folder = new URL('.', import.meta.url)
const note = new URL('../node_modules/.patches', import.meta.url)

const present = () =>
  readdirSync(folder)
    .filter(file => file.endsWith('.patch'))
    .sort()
    .map(file => readFileSync(new URL(file, folder), 'utf8'))
    .join('')

/** Whether the installed packages have just these patches. */
export const arePatchesLaid = () => existsSync(note) && readFileSync(note, 'utf8') === present()

/** For npm, once it has laid them over the packages that it has installed. */
export const notePatches = () => writeFileSync(note, present())
