/*
 * Runs the worker script that `inserting` sends out and checks which fetch events still reach the
 * page's own listener.
 */
import {expect, test, vi} from 'vitest'
import type {Call} from './http'
import {createPageServer} from './pageServer'

test("a page's service worker answers what the page fetches, but leaves the page itself to its server", async () => {
  const worker = {body: Buffer.from("addEventListener('fetch', answer)")}
  const call = {headers: {'service-worker': 'script'}} as unknown as Call
  const reply = await createPageServer().inserting(() => worker)(call)

  const answer = vi.fn()
  const scope = new EventTarget()
  // Both listeners land on one target in script order, so the inserted one runs first and can stop
  // the page's.
  new Function('addEventListener', 'answer', String(reply?.body))(scope.addEventListener.bind(scope), answer)
  const fetched = (destination: string) => Object.assign(new Event('fetch'), {request: {destination}})
  scope.dispatchEvent(fetched('iframe'))
  expect(answer).not.toHaveBeenCalled()
  scope.dispatchEvent(fetched('image'))
  expect(answer).toHaveBeenCalledOnce()
})
