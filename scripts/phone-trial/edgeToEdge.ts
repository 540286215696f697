import assert from 'node:assert/strict'
import {setTimeout as pause} from 'node:timers/promises'

type Style = Record<string, unknown>
type View = {props: object | null}

const keyboard = {screenX: 0, screenY: 544, width: 390, height: 300}
const drawn: Style[] = []

/** Android 15: the window reaches under the system's bars and doesn't shrink for the keyboard. Each view fills it. */
export const windowModules = {
  PlatformConstants: {getConstants: () => ({Version: 35})},
  NativeDOMCxx: {measureInWindow: (_view: object, done: (...box: number[]) => void) => done(0, 0, 390, 844)},
}

/** Notes how views are to look. */
export function watchViews<Calls extends object>(calls: Calls): Calls {
  const watched = Object.entries(calls).map(([name, call]) => {
    function noting(...values: unknown[]) {
      const view: View = call(...values)
      drawn.push({...view.props})
      return view
    }
    return [name, /^(createNode|clone.*Props)$/.test(name) ? noting : call]
  })
  return Object.fromEntries(watched)
}

export async function sees(style: Style) {
  const fits = (view: Style) =>
    Object.entries(style).every(([name, value]) => JSON.stringify(view[name]) === JSON.stringify(value))
  for (let waited = 0; !drawn.some(fits); waited++) {
    assert(waited < 100, `no view has ${JSON.stringify(style)}`)
    await pause(50)
  }
}

/** While a web page is open, which colours the status bar. */
export async function tryEdgeToEdge(emit: (event: string, values: unknown) => void) {
  await sees({position: 'absolute', top: 0, height: 24, backgroundColor: '#1A6AFF'})
  emit('keyboardDidShow', {duration: 0, easing: 'keyboard', endCoordinates: keyboard})
  await sees({flex: 1, marginBottom: keyboard.height})
}
