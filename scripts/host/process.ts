import type {Sessions} from '../../backend/identity'
import {startHost} from '.'
import {createChanges} from './changes'

/** What `npm start` tells the process that plays the services and serves the pages, so that it can begin anew. */
export type Order =
  {begin: {port: number; servicesPort: number; folder: string; sessions?: Sessions}} | {built: 'app' | 'frame'} | 'end'

/** What it answers: how to begin the next time. */
export type News = {port: number; servicesPort: number} | {sessions: Sessions}

const changes = createChanges()
let host: Awaited<ReturnType<typeof startHost>> | undefined

const tell = (news: News) => new Promise(told => process.send?.(news, told))

async function end() {
  // Uploaded files would stay on the disk.
  await host?.close()
  process.exit()
}

process.on('message', async (order: Order) => {
  if (order === 'end') {
    if (host) await tell({sessions: host.services.identity.sessions()})
    return end()
  }
  if ('built' in order) return changes.announce(order.built === 'frame')
  host = await startHost({...order.begin, changes})
  const portOf = ({url}: {url: string}) => Number(new URL(url).port)
  await tell({port: portOf(host), servicesPort: portOf(host.services)})
})
for (const event of ['SIGINT', 'SIGTERM', 'disconnect']) process.once(event, end)
// One forgotten promise of one service would end them all, and every sign-in.
process.on('unhandledRejection', error => console.error(error))
