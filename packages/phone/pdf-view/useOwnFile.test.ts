import {renderHook, waitFor} from '@testing-library/react'
import {expect, test, vi} from 'vitest'
import {useOwnFile} from './useOwnFile'

const phone = vi.hoisted(() => ({
  files: new Set<string>(),
  downloads: [] as {path: string; end: (reply: {status: number} | Error) => void}[],
}))

vi.mock('../file-system', () => ({
  fileSystem: {
    directory: () => '/cache',
    remove: async (path: string) => void phone.files.delete(path),
    fetchInto: (_: string, path: string) =>
      new Promise((resolve, reject) => {
        const end = (reply: {status: number} | Error) => {
          // Added on failure too, like a download that leaves a part behind, so the test sees
          // whether that is removed as well.
          phone.files.add(path)
          if (reply instanceof Error) reject(reply)
          else resolve(reply)
        }
        phone.downloads.push({path, end})
      }),
  },
}))

test('a viewer that was closed leaves no file, and a late failure of its download harms no other', async () => {
  const onError = vi.fn()
  const open = () => renderHook(() => useOwnFile('https://files.example.com/a.pdf', onError))
  const [failing, finishing, staying] = [open(), open(), open()]
  failing.unmount()
  finishing.unmount()
  const [first, second, third] = phone.downloads
  // The open viewer's file is there before the closed one fails, so a shared path would lose it.
  third.end({status: 200})
  first.end(new Error('timeout'))
  second.end({status: 200})

  await waitFor(() => expect(staying.result.current).toBe(`file://${third.path}`))
  await waitFor(() => expect([...phone.files]).toEqual([third.path]))
  expect(onError).not.toHaveBeenCalled()
  staying.unmount()
  await waitFor(() => expect(phone.files.size).toBe(0))

  open()
  // The fourth download. A 404 is a reply, not a rejection, and still has to reach `onError`.
  phone.downloads[3].end({status: 404})
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1))
})
