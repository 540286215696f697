/*
 * Pins down how suffixes are judged, turned into picker filters and carried through encoded file
 * names. The suffix tests differ from each other in capitals, dots and queries, so the cases
 * record each one's own answer.
 */
import {expect, test, vi} from 'vitest'
import {
  allowsSuffix,
  decodeFileName,
  encodeFileName,
  getMimeType,
  iconKindOf,
  isEncodedFileName,
  isImage,
  isImageByUrl,
  isVideo,
} from '.'
import {getDocmentTypes} from './pickerFilters'

// Vitest lifts this above the imports, so pickerFilters gets these plain strings in place of the
// phone's pickers.
vi.mock('@tamo/phone/pickers', () => ({pickers: {documentTypes: {images: 'images', video: 'films', pdf: 'papers'}}}))

test('each test of a suffix has its own way with dots, capitals and queries', () => {
  // ".Jpg" fails because the picked set holds only all-small and all-capital forms.
  expect(['png', '.PNG', '.heic', '.Jpg', 'mp4'].filter(isImage)).toEqual(['png', '.PNG', '.heic'])
  expect(['.MOV', 'mp4', 'mkv'].filter(isVideo)).toEqual(['.MOV', 'mp4'])
  expect(['/a.Jpg?v=1.2', '/a.mov?b.jpg', '/a.', '', undefined].filter(isImageByUrl)).toEqual(['/a.Jpg?v=1.2'])
  expect(isImageByUrl('file:///picked/缺货?.jpg')).toBe(true)
  expect(['.PDF', 'pdf', 'constructor'].map(getMimeType)).toEqual(['application/pdf', undefined, undefined])
  expect(['/a.b.PDF', '/a.pdf?v=1', 'pdf'].map(iconKindOf)).toEqual(['pdf', 'default', 'default'])
})

test('a list allows a suffix under its other name and in capitals', () => {
  const allowed = (suffix: string) => allowsSuffix(['jpg', '.MOV', 'pdf'], suffix)
  expect(['.jpeg', '.quicktime', '.PDF', '.png'].map(allowed)).toEqual([true, true, true, false])
})

test('suffixes become the filters of the document picker, each once', () => {
  // ".tar.zip" counts by its last suffix, and "constructor" must not find an inherited property.
  const allowed = ['.jpg', 'Png', '.mp4', 'PDF', '.tar.zip', 'dwg', '.xyz', '.', '', 'constructor']
  expect(getDocmentTypes(allowed)).toEqual(['images', 'films', 'papers', 'application/zip', 'application/acad'])
})

test.each([
  ['发票.jpeg', '5Y-R56Wo.jpeg'],
  ['a.b.TXT', 'YS5i.TXT'],
  ['100% 🍎?.png', 'MTAwJSDwn42OPw.png'],
  ['???.', 'Pz8_.'],
])('%s travels as %s', (name, encoded) => {
  expect([encodeFileName(name), isEncodedFileName(encoded), decodeFileName(encoded)]).toEqual([encoded, true, name])
})

// "Zm9v" lacks a suffix, "Zm9v.tar.gz" has two, "abcde" has an impossible Base64 length, and
// "report" decodes to bytes that are no UTF-8.
test.each(['report.pdf', '报表.pdf', 'Zm9v', 'Zm9v.tar.gz', 'abcde.txt', 'file_1700000000000.jpg', undefined])(
  '%s was never encoded, and stays',
  name => expect([isEncodedFileName(name), decodeFileName(name)]).toEqual([false, name]),
)

test('a name without a suffix gets that of its type, and one that is no text gets the time', () => {
  const types = ['application/msword', 'video/quicktime', 'application/octet-stream', null]
  expect(types.map(type => encodeFileName('foo', type))).toEqual(['Zm9v.doc', 'Zm9v.mov', 'Zm9v.bin', 'Zm9v.bin'])
  // Half a surrogate pair makes encodeURIComponent throw, which leads to the name made from the
  // time.
  expect(encodeFileName('\ud83c.png')).toMatch(/^file_\d{13}\.png$/)
})
