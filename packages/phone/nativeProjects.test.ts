/*
 * Compares NATIVE.md with the sources, so that the page can't fall behind unnoticed. No native
 * module is loaded: names are picked from the text by patterns, then sorted, freed of duplicates
 * and compared as lists. The patterns rely on how the sources are laid out, so a new way of
 * writing an access can hide a name from them.
 */
import {existsSync, readdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {expect, test} from 'vitest'
import {knownPermissions} from './permissions/table.web'

const read = (file: string) => readFileSync(join(import.meta.dirname, file), 'utf8')
const page = read('NATIVE.md')

const sorted = (names: string[]) => [...new Set(names)].sort()
/**
 * Keeps the first group of each match; matchAll throws for a pattern without the g flag.
 */
const all = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, name]) => name)

const permissions = Object.keys(knownPermissions)

test('the page, the types and the code name the same native modules and views', () => {
  const files = readdirSync(import.meta.dirname, {recursive: true, encoding: 'utf8'})
  const code = files
    .filter(file => /\.tsx?$/.test(file) && !/\.(web|test)\./.test(file))
    .map(read)
    .join('\n')
  // Finds destructured modules, which the next pattern misses: "{OneTapModule} = NativeModules"
  // gives "OneTapModule".
  const taken = all(code, /\{([^{}]+)\} = NativeModules/g).flatMap(names => all(names, /(\w+)/g))
  const modules = sorted([...taken, ...all(code, /NativeModules\.(\w+)/g)])
  const views = all(code, /requireNativeComponent.*\('(\w+)'\)/g)

  // Only names indented by exactly four spaces count, which are the entries of the interface.
  expect(sorted(all(read('nativeModules.ts'), /^ {4}(\w+)\??:/gm))).toEqual(modules)
  expect(sorted(all(page, /^\| `(\w+)`/gm))).toEqual(sorted([...modules, ...views]))
})

test('the page declares each permission that the app asks for, and no other', () => {
  const declared = all(page, /uses-permission android:name="([\w.]+)"/g)
  expect(sorted(declared)).toEqual(sorted(permissions.filter(name => name.startsWith('android'))))

  // The outer pattern takes the whole list, the inner one each quoted name in it.
  const asked = all(page, /setup_permissions\(\[(.*)\]\)/g).flatMap(names => all(names, /'(\w+)'/g))
  const ios = all(permissions.join('\n'), /ios\.permission\.(\w+)/g)
  // "LocationWhenInUse" there is "LOCATION_WHEN_IN_USE" here.
  expect(sorted(asked.map(name => name.replace(/\B[A-Z]/g, '_$&').toUpperCase()))).toEqual(sorted(ios))
})

test('every file that the page names is there', () => {
  // Targets are looked up from this folder, so a web address on the page would count as a missing
  // file.
  const links = all(page, /\]\(([^)]+)\)/g)
  expect(links.filter(link => !existsSync(join(import.meta.dirname, link)))).toEqual([])
})
