/*
 * Runs the built bundle of one platform in a Node context of its own and walks through the app as
 * a person would. The globals of that context take the place of the phone: native calls end in
 * plain objects, and views go to the renderer, which passes each change on to the system windows.
 * Signed in, the steps share one running app, so a later one starts from the screens that earlier
 * ones left. Whatever calls fail ends the process with code 1, while errors that are merely noted
 * wait to be printed with such a failure.
 */
import {readFile} from 'node:fs/promises'
import {setTimeout as pause} from 'node:timers/promises'
import {createContext, runInContext} from 'node:vm'
import {version} from 'react-native-nitro-modules/package.json'
import {tryAnswers} from './answers'
import {tryBluetooth} from './bluetooth'
import {tryEdgeToEdge, watchViews} from './edgeToEdge'
import {faultModules, type PhoneWithFaults, tryFaults} from './faults'
import {tryForeignWindows} from './foreignWindows'
import {tryForm} from './form'
import {tryCall} from './links'
import {tryMedia} from './media'
import {cookies, nativeModules, strangers} from './nativeModules'
import {tryOldShots} from './oldShots'
import {tryPickers} from './pickers'
import {createRenderer} from './renderer'
import {roomsOf, tryRooms} from './rooms'
import {tryStatusBar} from './statusBar'
import {createSystemWindows} from './systemWindows'
import {tryTurning} from './turning'
import {tryUploads} from './uploads'
import {tryValues} from './values'
import {tryWebPages} from './webPages'
import {tryWindows} from './windows'

type Callable = {emit(event: string, values: unknown): void; runApplication(name: string, start: object): void}
type App = PhoneWithFaults & {
  authModel: {onePassIdaasLogin(account: object): Promise<void>}
  __TAMO_COMPONENT__: {WebViewPage: {ready(): Promise<void>}}
}

const [platform, services] = process.argv.slice(2)
const systemWindows = createSystemWindows(platform, fail)
const renderer = createRenderer(systemWindows.follow, platform)
const callables: Record<string, () => Callable> = {}
let firstError = ''

const textOf = (error: unknown) => String((error as Error)?.stack ?? error)

/**
 * Does not stop the run. The first error is kept and later ones are dropped, as they often follow
 * from it; fail prints it beside its own.
 */
function note(error: unknown) {
  // The home asks for the chat, which is not built for phones here.
  if (!/RemoteAppIm|remote-app-im/.test(textOf(error))) firstError ||= textOf(error)
}

function fail(error: unknown): never {
  console.error(textOf(error))
  if (firstError) console.error('The first error before:', firstError)
  process.exit(1)
}

process.on('uncaughtException', fail)
process.on('unhandledRejection', note)

/**
 * phone is declared further down, so this may be handed on at once but called only after the
 * context exists.
 */
const run = (code: string, filename: string) => void runInContext(code, phone, {filename})
const emit = (event: string, values: unknown) => callables.RCTDeviceEventEmitter().emit(event, values)
const modules = Object.assign(nativeModules({platform, services, emit, run}), faultModules(fail))
// Wrapped before the bundle runs, so that the app finds the picker that covers it with a window of
// the system while it chooses.
modules.RNDocumentPicker.pick = systemWindows.around(modules.RNDocumentPicker.pick)

const nativeModule = (name: string) =>
  new Proxy(modules[name] ?? {}, {
    // A member that nobody has described becomes an async function that gives undefined. "then"
    // must stay undefined: otherwise an await of the module would take it for a promise, call that
    // function and wait for ever.
    get(members, member) {
      if (member in members || typeof member === 'symbol' || member === 'then') return members[String(member)]
      return member === 'getConstants' ? () => ({}) : async () => {}
    },
  })

/** For native objects that the app only hands on. */
const anything = (): unknown =>
  new Proxy(() => {}, {apply: anything, get: (_, member) => (typeof member === 'symbol' ? () => 0 : anything())})

const timers = {setTimeout, clearTimeout, setInterval, clearInterval}

/**
 * A new context has the language's own globals but neither timers nor performance, so the bundle
 * finds just what is listed here.
 */
const phone = createContext({
  ...timers,
  performance,
  atob,
  btoa,
  requestAnimationFrame: (draw: (now: number) => void) => setTimeout(() => draw(performance.now()), 16),
  cancelAnimationFrame: clearTimeout,
  HermesInternal: {hasPromise: () => true, enablePromiseRejectionTracker() {}},
  RN$Bridgeless: true,
  __nativeComponentRegistry__hasComponent: () => false,
  RN$LegacyInterop_UIManager_getConstants: () => ({RNCMaskedView: {}}),
  RN$handleException: () => false,
  // The bundle registers its modules here while it runs. Until then callables is empty, and emit
  // would throw.
  RN$registerCallableModule: (name: string, module: () => Callable) => Object.assign(callables, {[name]: module}),
  // A message of level 3 is noted, one of level 2 is dropped.
  nativeLoggingHook: (text: string, level: number) => level > 2 && note(text),
  nativeFabricUIManager: watchViews(renderer.calls),
  nativeModuleProxy: new Proxy({}, {get: (_, name) => nativeModule(String(name))}),
  __turboModuleProxy: nativeModule,
  __workletsModuleProxy: anything(),
  __reanimatedModuleProxy: anything(),
  NitroModulesProxy: {version, createHybridObject: nativeModule, box: anything},
}) as App
Object.assign(phone, {global: phone})
/**
 * Comes before any script runs, so that the setter is in place when one sets RemoteAppBase.
 */
const roomOf = roomsOf(phone)

/**
 * Looks every 50 ms for up to 30 seconds, and at once the first time. The message is a function so
 * that it tells what is on the screen when time runs out.
 */
async function until(isSo: () => boolean, otherwise: () => string) {
  const end = Date.now() + 30_000
  while (!isSo()) {
    if (Date.now() > end) fail(otherwise())
    await pause(50)
  }
}

/**
 * Splitting gives one piece more than there are matches: a text that stands there twice gives
 * three pieces, which is enough for times = 2 but not for 3.
 */
const shows = (text: string, times = 1) =>
  until(
    () => renderer.text().split(text).length > times,
    () => `"${text}" does not show, but "${renderer.text().slice(0, 300)}"`,
  )

const windowsCome = () => until(systemWindows.areThere, () => `no window comes over "${renderer.text().slice(0, 300)}"`)
const windowsGo = () => until(systemWindows.areGone, () => `a window stays over "${renderer.text().slice(0, 300)}"`)

run(await readFile(`out/phone/${platform}/index.bundle`, 'utf8'), 'index.bundle')
// AppRegistry is there only once the bundle has run.
callables.AppRegistry().runApplication('HostAppTamo', {rootTag: 1, fabric: true})
await shows('立即登录')
// The web-view page brings native libraries that no screen of this trial has.
await phone.__TAMO_COMPONENT__.WebViewPage.ready().catch(fail)

// The person and the page are those of the stand-in services.
if (!process.env.BUILD_SETTINGS) {
  const account = {loginType: 'idaas_password', username: 'lina', password: 'tamo1234', company_id: 1001}
  const signIn = () => phone.authModel.onePassIdaasLogin(account)
  await signIn()
  await shows('打开相机')
  // The camera's libraries are loaded only now.
  renderer.press('扫码')
  await shows('6901234567892')
  await tryRooms(roomOf, renderer.press, shows).catch(fail)
  await tryTurning(roomOf, platform, emit).catch(fail)
  await tryBluetooth(roomOf, platform).catch(fail)
  await tryPickers(roomOf).catch(fail)
  await tryOldShots(roomOf, platform).catch(fail)
  await tryMedia(roomOf, platform).catch(fail)
  tryFaults(phone)
  await tryForm(roomOf, renderer.press, shows).catch(fail)
  await tryUploads(roomOf, renderer.post, shows).catch(fail)
  await tryCall(roomOf, platform, renderer.post).catch(fail)
  await tryAnswers(roomOf, emit).catch(fail)
  if (platform === 'android') await tryEdgeToEdge(emit).catch(fail)
  if (platform === 'ios') await tryStatusBar(roomOf).catch(fail)
  if (platform === 'android') await tryValues(roomOf).catch(fail)
  await tryWindows(roomOf, renderer, shows, windowsGo, windowsCome).catch(fail)
  // The props are read at this point, after tryUploads and tryWindows have opened their web pages.
  await tryWebPages(roomOf, platform, renderer.webViewProps()).catch(fail)
  const {cover} = systemWindows
  const cameraModule = modules.RNCImageCropPicker
  await tryForeignWindows({roomOf, renderer, cover, cameraModule, emit, signIn, shows, windowsCome, windowsGo}).catch(
    fail,
  )
  await until(
    () => !cookies.size,
    () => 'The cookies of a person outlive their sign-out',
  )
  // Stands last, so that what any step before has added is told, all of it in one message.
  if (strangers.size) fail(`The app asks ${[...strangers]}`)
}
// The app's timers are Node's own, and one that still runs would keep the process alive.
process.exit()
