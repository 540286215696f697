import {settings} from '@tamo/core/settings'
import type {Call, Service} from './http'
import {startServices} from './index'

/** Starts the services in the test's own process and points the app at them. */
export async function servicesForTest({more = []}: {more?: Service[]} = {}) {
  const calls: Call[] = []
  const services = await startServices({
    settings,
    more: [
      call => {
        calls.push(call)
        return undefined
      },
      ...more,
    ],
  })
  Object.assign(settings, JSON.parse(JSON.stringify(settings).replaceAll(settings.apiUrl, services.url)))
  return {
    ...services,
    /** Calls that arrived on a path, oldest first. */
    callsTo: (path: string) => calls.filter(call => call.path === path),
    forgetCalls: () => void calls.splice(0),
  }
}
