import {
  type Expression,
  isArrowFunction,
  isAwaitExpression,
  isCallExpression,
  isExportDeclaration,
  isIdentifier,
  isImportDeclaration,
  isJsxAttribute,
  isJsxOpeningElement,
  isJsxSelfClosingElement,
  isLiteralTypeNode,
  isNamedExports,
  isNamedImports,
  isNamespaceImport,
  isObjectBindingPattern,
  isParenthesizedExpression,
  isPropertyAccessExpression,
  isStringLiteral,
  isTemplateExpression,
  isVariableDeclaration,
  type Node,
  type SourceFile,
  SyntaxKind,
} from 'typescript/ast'
import type {Rooms} from './names'

/** Something of the app's, by its name in a room; without a name, the room itself. */
type Thing = {room: string; name: string}
type Use = Thing & {line: number}

const lineOf = (file: SourceFile, node: Node) => file.getLineAndCharacterOfPosition(node.getStart(file)).line + 1

/** What `import(…)` fetches. */
function fetched(node: Node): Thing | undefined {
  if (!isCallExpression(node) || node.expression.kind !== SyntaxKind.ImportKeyword) return
  const [room] = node.arguments
  return isStringLiteral(room) ? {room: room.text, name: ''} : undefined
}

const memberOf = ({room, name}: Thing, member: string) => ({room, name: name ? `${name}.${member}` : member})

/** What a file uses of the rooms that it imports, by the names that `Rooms` has for it. */
function usesIn(file: SourceFile): Use[] {
  const uses: Use[] = []
  const known = new Map<string, Thing>()

  const use = (thing: Thing, node: Node) => uses.push({...thing, line: lineOf(file, node)})

  function meaning(expression?: Expression): Thing | undefined {
    if (!expression) return
    if (isIdentifier(expression)) return known.get(expression.text)
    if (isParenthesizedExpression(expression) || isAwaitExpression(expression)) return meaning(expression.expression)
    if (isPropertyAccessExpression(expression)) {
      const owner = meaning(expression.expression)
      return owner && memberOf(owner, expression.name.text)
    }
    const room = fetched(expression)
    if (room) return room
    const called = isCallExpression(expression) && meaning(expression.expression)
    if (!called) return
    // A room that is on its way is handed over by its promise.
    if (called.name === 'then') return {...called, name: ''}
    // A store's hook answers with its state, as this does.
    return {...called, name: `${called.name.replace(/\.getState$/, '')}()`}
  }

  /** Names that stand for members of the owner, in an import or where it is taken apart. */
  function take(owner: Thing, names: readonly {propertyName?: Node; name?: Node}[]) {
    for (const {propertyName, name} of names) {
      const member = propertyName ?? name
      if (!member || !isIdentifier(member)) continue
      use(memberOf(owner, member.text), member)
      define(name, memberOf(owner, member.text))
    }
  }

  /** From here on the name, or the pattern in its place, stands for the thing. */
  function define(name: Node | undefined, thing: Thing) {
    if (name && isIdentifier(name)) known.set(name.text, thing)
    if (name && isObjectBindingPattern(name)) take(thing, name.elements)
  }

  function visit(node: Node) {
    if (isImportDeclaration(node) && isStringLiteral(node.moduleSpecifier)) {
      const room = {room: node.moduleSpecifier.text, name: ''}
      if (!node.importClause) use(room, node)
      const {name, namedBindings} = node.importClause ?? {}
      if (name) use(memberOf(room, 'default'), name)
      define(name, memberOf(room, 'default'))
      if (namedBindings && isNamespaceImport(namedBindings)) define(namedBindings.name, room)
      if (namedBindings && isNamedImports(namedBindings)) take(room, namedBindings.elements)
      return
    }
    const passedOn = isExportDeclaration(node) && node.moduleSpecifier
    if (passedOn && isStringLiteral(passedOn)) {
      const room = {room: passedOn.text, name: ''}
      if (!node.exportClause && !node.isTypeOnly) use(room, node)
      if (node.exportClause && isNamedExports(node.exportClause)) take(room, node.exportClause.elements)
      return
    }
    const room = fetched(node)
    if (room) use(room, node)
    if (isVariableDeclaration(node)) {
      const value = meaning(node.initializer)
      if (value) define(node.name, value)
    }
    if (isCallExpression(node) && node.arguments[0] && isArrowFunction(node.arguments[0])) {
      const answer = meaning(node)
      const [state] = node.arguments[0].parameters
      // A store's hook hands its state to whoever picks from it.
      if (answer && state) define(state.name, answer)
    }
    if (isPropertyAccessExpression(node)) {
      const thing = meaning(node)
      if (thing) use(thing, node.name)
    }
    if (isJsxOpeningElement(node) || isJsxSelfClosingElement(node)) {
      const control = meaning(node.tagName as Expression)
      for (const prop of node.attributes.properties) {
        if (control && isJsxAttribute(prop) && isIdentifier(prop.name)) {
          use({...control, name: `${control.name} ${prop.name.text}`}, prop)
        }
      }
    }
    node.forEachChild(visit)
  }

  visit(file)
  return uses
}

/** The owner of a member, the hook that answers with it or the control that takes it; none for what stands alone. */
const ownerOf = (name: string) => /^(.+?)(\(\))?[ .][^ .]+$/.exec(name)?.[1]

const asWritten = (name: string) => (name.includes(' ') ? `<${name}>` : name)

const has = (rooms: Rooms, room: string, name: string) => Boolean(rooms[room] && (!name || rooms[room].includes(name)))

/** The lines of a file that use what the app has by now, but not yet in the state that is published. */
export function newIn(file: SourceFile, rooms: Rooms, published: Rooms) {
  const isNew = (room: string, name = '') => has(rooms, room, name) && !has(published, room, name)
  const uses = usesIn(file).filter(
    ({room, name}) => isNew(room, name) && !(ownerOf(name) && isNew(room, ownerOf(name))),
  )
  const places = uses.map(({room, name, line}) =>
    published[room] ? `${line} uses ${asWritten(name)} of ${room}` : `${line} uses ${room}`,
  )
  return [...new Set(places)]
}

/** What applications found in the app of before, and no longer find. */
export const lostSince = (before: Rooms, rooms: Rooms) =>
  Object.entries(before).flatMap(([room, names]) => {
    if (!rooms[room]) return [room]
    const lost = names.filter(name => !has(rooms, room, name))
    return lost.filter(name => !lost.includes(ownerOf(name) ?? '')).map(name => `${asWritten(name)} of ${room}`)
  })

/** The lines of an application's file that name one of these routes, be it in a call or in a table. */
export function routesIn(file: SourceFile, routes: string[], application = '') {
  const places: string[] = []
  function visit(node: Node) {
    if (isLiteralTypeNode(node)) return
    // `${remoteApp}.Detail`: a page of its own.
    const isOwn = isTemplateExpression(node) && !node.head.text && node.templateSpans.length === 1
    const route = isOwn ? application + node.templateSpans[0].literal.text : isStringLiteral(node) && node.text
    if (route && routes.includes(route)) places.push(`${lineOf(file, node)} opens ${route}`)
    node.forEachChild(visit)
  }
  visit(file)
  return places
}
