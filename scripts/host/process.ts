import type {Sessions} from '../../backend/identity'
import {startHost} from '.'

/** What `npm start` tells the process that plays the services, so that it can begin anew. */
export type Order = {begin: {servicesPort: number; appUrl: string; sessions?: Sessions}} | 'end'

/** What it answers once it has told that it could be read: where it is, and at the end how to begin the next time. */
export type News = {url: string; servicesPort: number} | {sessions: Sessions}

let host: Awaited<ReturnType<typeof startHost>> | undefined

const tell = (news: News | 'read') => new Promise(told => process.send?.(news, told))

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
  host = await startHost(order.begin).catch(error => {
    console.error(error)
    process.exit(1)
  })
  await tell({url: host.url, servicesPort: Number(new URL(host.services.url).port)})
})
for (const event of ['SIGINT', 'SIGTERM', 'disconnect']) process.once(event, end)
// One slip of one service would end them all, and every sign-in.
for (const event of ['unhandledRejection', 'uncaughtException']) process.on(event, error => console.error(error))
tell('read')
