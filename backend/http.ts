import {createServer, type IncomingMessage, type Server, type ServerResponse} from 'node:http'
import {type AddressInfo, connect} from 'node:net'
import {pipeline, Readable} from 'node:stream'
import {finished} from 'node:stream/promises'

export type Call = {
  path: string
  /** As it came: `path` can't tell an escaped "#" from a name that holds "%23". */
  escapedPath?: string
  query: URLSearchParams
  method: string
  headers: IncomingMessage['headers']
  /** Fields of a JSON, URL-encoded or multipart body. */
  body: Record<string, unknown>
  raw: Buffer
  /** The body of a PUT, which may be too large to be collected. */
  stream?: Readable
}

/** Status 0 breaks the connection. A body may be a stream. */
export type Reply = {status?: number; headers?: Record<string, string>; body?: unknown}

/** Answers a call, or gives nothing when the call is not its own. */
export type Service = (call: Call) => Reply | undefined | Promise<Reply | undefined>

export const ok = (data: unknown = null): Reply => ({body: {code: 0, msg: '', data}})
export const refuse = (code: number, msg: string, data: unknown = null): Reply => ({body: {code, msg, data}})

/** A service that knows its calls by their paths. */
export const pathTable =
  (answers: Record<string, (call: Call) => Reply>): Service =>
  call =>
    call.method === 'POST' && Object.hasOwn(answers, call.path) ? answers[call.path](call) : undefined

async function fieldsOf(raw: Buffer, type = ''): Promise<Record<string, unknown>> {
  if (!raw.length) return {}
  if (/form/.test(type)) {
    const form = await new Response(new Uint8Array(raw), {headers: {'content-type': type}}).formData()
    // React Native's own idea of FormData hides Node's from the compiler.
    return Object.fromEntries(form as unknown as Iterable<[string, unknown]>)
  }
  try {
    return JSON.parse(raw.toString('utf8'))
  } catch {
    return {}
  }
}

async function read(request: IncomingMessage): Promise<Call> {
  const pieces: Buffer[] = []
  const stream = request.method === 'PUT' ? request : undefined
  if (!stream) for await (const piece of request) pieces.push(piece as Buffer)
  const raw = Buffer.concat(pieces)
  const {pathname, searchParams} = new URL(request.url ?? '/', 'http://localhost')
  return {
    path: decodeURI(pathname),
    escapedPath: pathname,
    query: searchParams,
    method: request.method ?? 'GET',
    headers: request.headers,
    body: await fieldsOf(raw, request.headers['content-type']),
    raw,
    stream,
  }
}

function send(response: ServerResponse, {status = 200, headers = {}, body}: Reply) {
  if (!status) return response.destroy()
  // A player hangs up when it has seen enough.
  if (body instanceof Readable) return pipeline(body, response.writeHead(status, headers), () => {})
  const bytes = Buffer.isBuffer(body) || typeof body === 'string' ? body : JSON.stringify(body)
  const type = typeof bytes === 'string' ? 'application/json; charset=utf-8' : 'application/octet-stream'
  response.writeHead(status, {'content-type': type, ...headers}).end(bytes)
}

/** Whether another program has the port at the address where browsers look for "localhost" first. */
const isTakenBeside = (port: number) =>
  new Promise<boolean>(resolve => {
    // Windows takes its time to refuse.
    const caller = connect({port, host: '::1', timeout: 500})
    const tell = (taken: boolean) => () => {
      caller.destroy()
      resolve(taken)
    }
    caller.once('connect', tell(true)).once('error', tell(false)).once('timeout', tell(false))
  })

async function listen(server: Server, port: number): Promise<void> {
  const isTaken =
    (port !== 0 && (await isTakenBeside(port))) ||
    (await new Promise<boolean>((resolve, reject) => {
      server.once('error', (error: NodeJS.ErrnoException) =>
        error.code === 'EADDRINUSE' ? resolve(true) : reject(error),
      )
      server.listen(port, '127.0.0.1', () => resolve(false))
    }))
  if (!isTaken) return
  console.log(`Port ${port} is taken, trying ${port + 1}.`)
  return listen(server, port + 1)
}

/** Serves the first answer that one of the services has, on the port or the next free one; port 0 takes any. */
export async function serve(services: Service[], port = 0) {
  const server = createServer(async (request, response) => {
    response.setHeader('access-control-allow-origin', request.headers.origin ?? '*')
    response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*')
    response.setHeader('access-control-allow-methods', 'GET, HEAD, POST, PUT')
    response.setHeader('access-control-expose-headers', 'etag, accept-ranges, content-range')
    response.setHeader('access-control-allow-credentials', 'true')
    response.setHeader('access-control-max-age', '600')
    if (request.method === 'OPTIONS') return response.writeHead(204).end()
    try {
      const call = await read(request)
      for (const service of services) {
        const reply = await service(call)
        if (!reply) continue
        // A browser that is still sending takes an early refusal for a broken connection.
        if (call.stream && reply.status !== 0) await finished(call.stream.resume())
        return send(response, reply)
      }
      console.warn(`No stand-in answers ${call.method} ${call.path}`)
      send(response, {status: 404, body: {code: 404, msg: `no service answers ${call.path}`, data: null}})
    } catch (error) {
      if (request.readableAborted) return
      console.error(request.method, request.url, error)
      if (!response.headersSent) send(response, {status: 500, body: {code: 500, msg: String(error), data: null}})
    }
  })
  // An Android phone never sends again what saves, so no connection may close just when it is used.
  server.keepAliveTimeout = 60_000
  await listen(server, port)
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise<void>(done => {
        server.closeAllConnections()
        server.close(() => done())
      }),
  }
}
