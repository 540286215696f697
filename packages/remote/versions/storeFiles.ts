import {type StoreFiles, updateApi} from '../update-api'

type Name = keyof StoreFiles
type Cached = {fetching?: Promise<unknown>; since: number}

const cache: Record<Name, Cached> = {version: {since: 0}, grayRules: {since: 0}}
const lifetime = 300_000

export async function fetchWithRetry<N extends Name>(name: N, retries = 3): Promise<StoreFiles[N]> {
  try {
    return await updateApi.requestGrayJson(name)
  } catch (error) {
    if (retries <= 0) throw error
    console.warn(`Fetch ${name} failed, ${retries} retries left. Retrying...`, error)
    await new Promise(done => setTimeout(done, 1000))
    return fetchWithRetry(name, retries - 1)
  }
}

/** Whoever asks while a file is on its way, or within five minutes, gets the same one. */
export function getResource<N extends Name>(name: N): Promise<StoreFiles[N]> {
  const entry = cache[name]
  const now = Date.now()
  // Either way: the phone's clock may have been put back since.
  if (!entry.fetching || Math.abs(now - entry.since) > lifetime) {
    const fetching = fetchWithRetry(name)
    Object.assign(entry, {fetching, since: now})
    fetching.catch(() => {
      if (entry.fetching === fetching) entry.fetching = undefined
    })
  }
  return entry.fetching as Promise<StoreFiles[N]>
}

export function clearVersionCache() {
  for (const entry of Object.values(cache)) entry.fetching = undefined
}
