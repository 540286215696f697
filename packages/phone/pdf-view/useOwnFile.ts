import {useEffect, useEffectEvent, useState} from 'react'
import {fileSystem} from '../file-system'
import {fileUrl} from '../file-system/address'

let files = 0

/**
 * Fetches a document into a file that goes with its viewer. Viewers of one address would otherwise share the library's,
 * and the download of one that has been closed would delete it when it fails.
 */
export function useOwnFile(url: string | undefined, onError: (error: unknown) => void) {
  const [fetched, setFetched] = useState<{url: string; file: string}>()
  const failed = useEffectEvent(onError)

  useEffect(() => {
    if (!url) return
    let left = false
    const path = `${fileSystem.directory('cache')}/pdf-${Date.now()}-${++files}.pdf`
    const ended = fileSystem.fetchInto(url, path).then(
      ({status}) => {
        if (left) return
        if (status >= 200 && status < 300) setFetched({url, file: fileUrl(path)})
        else failed(new Error(`status ${status}`))
      },
      error => left || failed(error),
    )
    return () => {
      left = true
      // A download that is still running would write the file again.
      ended.then(() => fileSystem.remove(path)).catch(() => {})
    }
  }, [url])

  return fetched?.url === url ? fetched?.file : undefined
}
