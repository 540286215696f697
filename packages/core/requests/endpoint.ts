import type {Client} from './client'
import {dataOf, isRefusal} from './failures'
import type {ApiEnvelope, RequestOptions} from './types'

type AnyBody = object | undefined

type Request<Body> = undefined extends Body
  ? [body?: Body, options?: RequestOptions]
  : [body: Body, options?: RequestOptions]

/** What the hooks ask of an endpoint, whatever it answers to a plain call: its path, and `dataOf` its reply. */
type Asked<Data, Body> = {path: string; data(...request: Request<Body>): Promise<Data>}

/** One call of a service. Completes with the whole reply, refused or not; fails when there is none. */
export type Endpoint<Data, Body> = Asked<Data, Body> & ((...request: Request<Body>) => Promise<ApiEnvelope<Data>>)

/** `Data`: what the service answers; `Body`: what it needs, where not any record or none will do. */
export function endpoint<Data = unknown, Body extends AnyBody = AnyBody>(
  client: Client,
  path: string,
  fixed?: RequestOptions & {
    /** Makes what is sent from what the caller gives. */
    body?: (given: Body) => object
  },
): Endpoint<Data, Body> {
  const {body: complete = (given: Body) => given, ...always} = fixed ?? {}
  const call = (...[body, options]: Request<Body>) =>
    client.post<Data>(path, complete(body as Body), {...always, ...options})
  return Object.assign(call, {path, data: (...request: Request<Body>) => dataOf(call(...request))})
}

/** A plain call answers with the payload alone, also of a refusal, as remote applications expect of some. */
export const payloadOnly = <Data, Body>(call: Endpoint<Data, Body>) =>
  Object.assign(async (...request: Request<Body>) => (await call(...request)).data, {path: call.path, data: call.data})

/**
 * What the hooks take: an endpoint, or a function that completes with data and fails when it has none. It hands
 * `options` on to the endpoints that it calls.
 */
export type Source<Data, Body> =
  Asked<Data, Body> | (((body: Body, options?: RequestOptions) => Promise<Data>) & {path?: undefined})

export async function ask<Data, Body>(source: Source<Data, Body>, body: Body, options?: RequestOptions): Promise<Data> {
  if (source.path !== undefined) return source.data(...([body, options] as Request<Body>))
  const answer = await source(body, options)
  // A function that only passes an endpoint's reply on must not turn a refusal into a success.
  if (isRefusal(answer)) await dataOf(answer)
  return answer
}
