import type {Client} from './client'
import {dataOf} from './failures'
import type {ApiEnvelope, RequestOptions} from './types'

type AnyBody = object | undefined

type Request<Body> = undefined extends Body
  ? [body?: Body, options?: RequestOptions]
  : [body: Body, options?: RequestOptions]

/** One call of a service. Completes with the whole reply, refused or not; fails when there is none. */
export type Endpoint<Data = unknown, Body = AnyBody> = {
  (...request: Request<Body>): Promise<ApiEnvelope<Data>>
  path: string
}

/** `Data`: what the service answers; `Body`: what it needs, where not any record or none will do. */
export function endpoint<Data = unknown, Body extends AnyBody = AnyBody>(
  client: Client,
  path: string,
  fixed?: RequestOptions,
): Endpoint<Data, Body> {
  const call = (body?: Body, options?: RequestOptions) => client.post<Data>(path, body, {...fixed, ...options})
  return Object.assign(call, {path}) as Endpoint<Data, Body>
}

/** Answers with the payload alone, also of a refusal, as remote applications expect of some calls. */
export const payloadOnly =
  <Data, Body>(call: Endpoint<Data, Body>) =>
  async (...request: Request<Body>) =>
    (await call(...request)).data

/** What the hooks take: an endpoint, or a function of the caller's that completes with data and fails when it has none. */
export type Source<Data, Body> = Endpoint<Data, Body> | (((body: Body) => Promise<Data>) & {path?: undefined})

export function ask<Data, Body>(source: Source<Data, Body>, body: Body, options?: RequestOptions): Promise<Data> {
  return source.path === undefined ? source(body) : dataOf(source(...([body, options] as Request<Body>)))
}
