import {SyntaxKind} from 'typescript/ast'
import {type API, SignatureKind, type Snapshot, SymbolFlags, type Type, type Symbol as Typed} from 'typescript/sync'

/**
 * What applications find in the app, by the names that they import: "order", its member "order.close", "useOrder().id"
 * for what a hook answers, "OrderCard price" for what a control takes.
 */
export type Rooms = Record<string, string[]>

/** What applications find in both of two apps. */
export const inBoth = (rooms: Rooms, others: Rooms): Rooms =>
  Object.fromEntries(
    Object.entries(rooms)
      .filter(([room]) => others[room])
      .map(([room, names]) => [room, names.filter(name => others[room].includes(name))]),
  )

const isOurs = ({declarations}: Typed) =>
  declarations.some(({path}) => path.includes('/packages/') && !path.includes('/node_modules/'))

/** Only in a type: it may be the field of a record that comes from a service. */
const isDescribed = ({declarations}: Typed) =>
  declarations.every(({kind}) => kind === SyntaxKind.PropertySignature || kind === SyntaxKind.MethodSignature)

export function readRooms(rooms: string[], api: API, snapshot: Snapshot): Rooms {
  const [{program, checker, currentDirectory}] = snapshot.getProjects()
  const resolver = api.createModuleResolver(program.getCompilerOptions())
  const known = new Map<string, string[]>()

  const membersOf = (type: Type) => checker.getPropertiesOfType(checker.getNonNullableType(type)).filter(isOurs)

  /** What can be written behind the name of a thing. */
  function endings(thing: Typed, name: string, depth = 0): string[] {
    const type = checker.getTypeOfSymbol(thing)
    const members = membersOf(type).flatMap(member => {
      const further = depth < 2 && !isDescribed(member) ? endings(member, member.name, depth + 1) : []
      return ['', ...further].map(ending => `.${member.name}${ending}`)
    })
    const isHook = /^use[A-Z]/.test(name)
    const [call] = isHook || /^[A-Z]/.test(name) ? checker.getSignaturesOfType(type, SignatureKind.Call) : []
    if (!call) return members
    if (isHook) return [...members, ...membersOf(call.getReturnType()).map(answer => `().${answer.name}`)]
    const props = call.getParameters().slice(0, 1)
    return [...members, ...props.flatMap(prop => membersOf(checker.getTypeOfSymbol(prop))).map(({name}) => ` ${name}`)]
  }

  function namesIn(room: string) {
    const {resolvedModule} = resolver.resolveModuleName(room, currentDirectory, undefined, {snapshot})
    const module = resolvedModule && checker.getSymbolOfSourceFile(resolvedModule.resolvedFileName)
    if (!module) throw new Error(`The types of ${room} are nowhere to be found.`)
    return checker.getExportsOfModule(module).flatMap(exported => {
      const thing = exported.flags & SymbolFlags.Alias ? checker.getAliasedSymbol(exported) : exported
      if (!thing || !(thing.flags & SymbolFlags.Value)) return []
      const key = `${thing.id} ${exported.name}`
      const further = known.get(key) ?? endings(thing, exported.name)
      known.set(key, further)
      return ['', ...further].map(ending => exported.name + ending)
    })
  }

  return Object.fromEntries(rooms.map(room => [room, namesIn(room)]))
}
