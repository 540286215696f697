/*
 * Plays the native side of a phone: an object of modules by name, whose calls answer with fixed
 * values, events or real replies from the services. Requests for any host go to the one `services`
 * address, and what comes back reaches the app through `emit`. Downloaded apps are kept in memory,
 * where `loadScript` finds their code and hands it to `run`, so a download has to come before the
 * loading. `strangers` and `cookies` belong to the module rather than to one phone, and fill up as
 * requests are sent.
 */
import {randomBytes} from 'node:crypto'
import {promisify} from 'node:util'
import {brotliDecompress} from 'node:zlib'
import {listedScripts, unpack} from '../../packages/phone/updater/archive'
import {codeOf} from '../build/signing.mjs'
import {bluetoothModules} from './bluetooth'
import {windowModules} from './edgeToEdge'
import {linkModules} from './links'
import {mediaModules} from './media'
import {pickerModules} from './pickers'
import {storageModules} from './storage'
import {turningModules} from './turning'
import {valueModules} from './values'

type Data = {string?: string; formData?: {fieldName: string; string?: string; name?: string}[]}
type Request = {method: string; url: string; headers: HeadersInit; data: Data; responseType: string}

type Phone = {
  platform: string
  /** Answers every request, whatever host it is for. */
  services: string
  emit(event: string, values: unknown[]): void
  run(code: string, file: string): void
}

/** Hosts that the app has asked besides its services. Libraries do so unbidden. */
export const strangers = new Set<string>()

/** What an iPhone keeps of the app's own requests, by the token of each. Android has it with that of web pages. */
export const cookies = new Set<string>()

const documentsDirectory = '/documents'
const constants = (values: object) => ({getConstants: () => values})
/**
 * With a scale of 1 the same numbers serve for window, screen and physical pixels.
 */
const size = {width: 390, height: 844, scale: 1, fontScale: 1, densityDpi: 160}

/** What the app has to hear from native modules. Whatever is not in here is there as well, and answers nothing. */
export function nativeModules({platform, services, emit, run}: Phone): Record<string, Record<string, unknown>> {
  // By app: the version and the code of each file. A new download replaces the whole entry.
  const installed = new Map<string, {version: string; scripts: Map<string, string>}>()
  // Counts only for iOS, where the native side gives out the ids; Android's caller brings its own.
  let requests = 0

  // Performs one request and reports it under its id in a fixed order: response, data, completion.
  // A failing `fetch` rejects before any of these events.
  async function send(id: number, {method, url, headers, data, responseType}: Request) {
    const {hostname, pathname, search} = new URL(url)
    if (hostname !== 'localhost') strangers.add(hostname)
    const form = data.formData && new FormData()
    // A field without a string counts as a file and is sent with made-up content under its name.
    for (const {fieldName, string, name = ''} of data.formData ?? [])
      form?.append(fieldName, string ?? new File(['content'], name))
    const sent = new Headers(headers)
    // `fetch` has to write this header itself, since it holds the boundary between the parts of
    // the form.
    if (form) sent.delete('content-type')
    const reply = await fetch(services + pathname + search, {method, headers: sent, body: form ?? data.string})
    const token = sent.get('authorization')
    if (platform === 'ios' && token) cookies.add(token)
    emit('didReceiveNetworkResponse', [id, reply.status, Object.fromEntries(reply.headers), url])
    const text = await reply.text()
    // `fetch` asks for a blob and reads that: here its id is its text.
    emit('didReceiveNetworkData', [id, responseType === 'blob' ? {blobId: text, offset: 0, size: text.length} : text])
    emit('didCompleteNetworkResponse', [id, null, false])
  }

  return {
    BarcodeScannerFactory: {
      createBarcodeScannerOutput({onBarcodeScanned}: {onBarcodeScanned(codes: object[]): void}) {
        // The delay lets the caller receive the output object before the first code is reported.
        setTimeout(onBarcodeScanned, 100, [{rawValue: '6901234567892'}])
        return {}
      },
    },
    CameraFactory: {
      createDeviceFactory: async () => ({
        cameraDevices: [],
        getDefaultCamera: () => ({id: 'back'}),
        addOnCameraDevicesChangedListener: () => ({remove() {}}),
      }),
      createOrientationManager: () => ({startOrientationUpdates() {}, stopOrientationUpdates() {}}),
      // One that never begins asks for nothing more.
      createCameraSession: () => new Promise(() => {}),
    },
    DeviceInfo: constants({
      Dimensions: {window: size, screen: size, windowPhysicalPixels: size, screenPhysicalPixels: size},
    }),
    FileReaderModule: {readAsText: async ({blobId}: {blobId: string}) => blobId},
    NativeHotUpdate: {
      // Modules of the newer kind have no properties.
      documentsDirectory: platform === 'android' ? documentsDirectory : undefined,
      ...constants({documentsDirectory}),
      // An empty version means that the app has not been installed.
      getInstalledRemoteVersion: async (app: string) => installed.get(app)?.version ?? '',
      async downloadRemote(address: string, app: string) {
        const archive = await (await fetch(services + new URL(address).pathname)).arrayBuffer()
        // Copying into a new `Uint8Array` gives a buffer that holds exactly the unpacked bytes,
        // whereas a Node `Buffer` may be a view into a larger one.
        const files = [...unpack(new Uint8Array(await promisify(brotliDecompress)(archive)).buffer, app)]
        // Thrown before `installed` changes, so an archive without a script list leaves an earlier
        // version in place.
        if (!files.some(([, data]) => listedScripts(data))) throw new Error(`${app} does not list its scripts`)
        const scripts = new Map(files.map(([name, data]) => [name, String(codeOf(Buffer.from(data)))]))
        // The version is the last but one part of the address: `/shop/1.2.0/app.br` gives `1.2.0`.
        installed.set(app, {version: address.split('/').at(-2) ?? '', scripts})
        return '下载成功'
      },
    },
    NativeMicrotasksCxx: {queueMicrotask},
    NativePerformanceCxx: {now: () => performance.now()},
    Networking: {
      // It never answers.
      clearCookies: () => cookies.clear(),
      sendRequest:
        platform === 'android'
          ? (method: string, url: string, id: number, headers: HeadersInit, data: Data, responseType: string) =>
              send(id, {method, url, headers, data, responseType})
          : (request: Request, started: (id: number) => void) => {
              // The caller learns the id before the request is sent, so it can match the events
              // that follow.
              started(++requests)
              return send(requests, request)
            },
    },
    ...bluetoothModules(emit),
    ...linkModules,
    ...mediaModules,
    ...pickerModules,
    ...storageModules(platform),
    ...turningModules,
    ...valueModules,
    ...windowModules,
    PushModule: {listAlias: async () => ({aliasList: ''})},
    // Only Android knows whether the internet is there.
    RNCNetInfo: {
      // iOS gets `null`, meaning unknown, not `false`, which would say that the internet is away.
      getCurrentState: async () => ({isConnected: true, isInternetReachable: platform === 'android' || null}),
    },
    RNCSafeAreaContext: constants({
      initialWindowMetrics: {insets: {top: 24, left: 0, right: 0, bottom: 0}, frame: {x: 0, y: 0, ...size}},
    }),
    RNGetRandomValues: {getRandomBase64: (length: number) => randomBytes(length).toString('base64')},
    RNPermissions: {
      ...constants({available: ['ios.permission.CAMERA']}),
      check: async () => 'granted',
      request: async () => 'granted',
      requestMultiple: async (names: string[]) => Object.fromEntries(names.map(name => [name, 'granted'])),
    },
    ScriptManager: {
      async loadScript(script: string, {url}: {url: string}) {
        const [app, , , file] = url.replace(`file://${documentsDirectory}/rn-bundles/`, '').split('/')
        const code = installed.get(app)?.scripts.get(file)
        // Also reached for an empty script, and for an app that was never downloaded.
        if (!code) throw new Error(`the phone has no script "${script}": ${url}`)
        run(code, file)
      },
    },
  }
}
