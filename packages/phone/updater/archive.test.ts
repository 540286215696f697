/*
 * Builds small tar archives in memory and checks which of them `unpack` accepts, and with what
 * message it refuses the others.
 */
import {createTar} from 'nanotar'
import {expect, test} from 'vitest'
import {unpack} from './archive'

const entry = 'RemoteAppErp.container.bundle'
const chunk = '7.chunk.bundle'
/**
 * The list has to be the first line, closed by a line break, with the entry's own name in front.
 */
const listing = (...names: string[]) => `// scripts: ${JSON.stringify(names)}\nrun()`
const whole = {[chunk]: 'run()', [entry]: listing(entry, chunk)}

/** `header` overwrites the first member's header from that place on. */
function unpacked(files: Record<string, string>, [place, text]: [number, string] = [0, '']) {
  const tar = createTar(Object.entries(files).map(([name, data]) => ({name, data})))
  // Leaves 1024 zero bytes at the end, without which `unpack` refuses the archive before parsing
  // it.
  const archive = new Uint8Array(tar.length + 1024)
  archive.set(tar)
  archive.set(new TextEncoder().encode(text), place)
  return [...unpack(archive.buffer, 'remote-app-erp').keys()]
}

test('a whole archive gives its scripts; one without a list needs its entry only', () => {
  // The names come in the archive's order, not in that of the list.
  expect(unpacked(whole)).toEqual([chunk, entry])
  expect(unpacked({[entry]: 'run()'})).toEqual([entry])
})

const other = 'RemoteAppBi.container.bundle'

// In a tar header, place 156 holds the member's type, where "2" is a symbolic link, and 124 begins
// its size in octal: eleven sevens claim almost 8 GiB. An empty entry is never stored, so it
// counts as missing.
test.each<[string, Parameters<typeof unpacked>, string]>([
  ['an empty one', [{}], `缺少 ${entry}`],
  ['one without its entry', [{[chunk]: 'run()'}], `缺少 ${entry}`],
  ['one with an empty entry', [{[entry]: ''}], `缺少 ${entry}`],
  ['one without a chunk', [{[entry]: whole[entry]}], `缺少 ${chunk}`],
  ['one with a link for a script', [whole, [156, '2']], '不允许的文件'],
  ["another application's", [{[other]: listing(other)}], `缺少 ${entry}`],
  ["another application's under this one's name", [{[entry]: listing(other), [other]: 'run()'}], '其他应用'],
  ['one that claims more than it holds', [whole, [124, '77777777777']], '已损坏'],
])('%s is refused', (_, archive, words) => {
  expect(() => unpacked(...archive)).toThrow(words)
})
