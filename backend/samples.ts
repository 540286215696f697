import {join} from 'node:path'
import {files} from './files'

/** A film and a Word file to open. */
export const samples = files(join(import.meta.dirname, 'seed/samples'), '/samples/')
