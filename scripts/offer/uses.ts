import {
  type Expression,
  isArrowFunction,
  isCallExpression,
  isExportDeclaration,
  isIdentifier,
  isImportDeclaration,
  isJsxAttribute,
  isJsxOpeningElement,
  isJsxSelfClosingElement,
  isNamedExports,
  isNamedImports,
  isNamespaceImport,
  isObjectBindingPattern,
  isPropertyAccessExpression,
  isStringLiteral,
  isVariableDeclaration,
  type Node,
  type SourceFile,
} from 'typescript/ast'
import type {Rooms} from './names'

/** Something of the app's, by its name in a room. */
type Thing = {room: string; name: string}
type Use = Thing & {line: number}

const memberOf = ({room, name}: Thing, member: string) => ({room, name: name ? `${name}.${member}` : member})

/** What a file uses of the rooms that it imports, by the names that `Rooms` has for it. */
function usesIn(file: SourceFile): Use[] {
  const uses: Use[] = []
  const known = new Map<string, Thing>()

  const use = (thing: Thing, node: Node) =>
    uses.push({...thing, line: file.getLineAndCharacterOfPosition(node.getStart(file)).line + 1})

  function meaning(expression?: Expression): Thing | undefined {
    if (!expression) return
    if (isIdentifier(expression)) return known.get(expression.text)
    if (isPropertyAccessExpression(expression)) {
      const owner = meaning(expression.expression)
      return owner && memberOf(owner, expression.name.text)
    }
    const called = isCallExpression(expression) && meaning(expression.expression)
    if (!called) return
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
      const {name, namedBindings} = node.importClause ?? {}
      if (name) use(memberOf(room, 'default'), name)
      define(name, memberOf(room, 'default'))
      if (namedBindings && isNamespaceImport(namedBindings)) define(namedBindings.name, room)
      if (namedBindings && isNamedImports(namedBindings)) take(room, namedBindings.elements)
      return
    }
    const passedOn = isExportDeclaration(node) && node.moduleSpecifier
    if (passedOn && isStringLiteral(passedOn) && node.exportClause && isNamedExports(node.exportClause)) {
      return take({room: passedOn.text, name: ''}, node.exportClause.elements)
    }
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

/** The owner of a member, the hook that answers with it or the control that takes it; "" for what stands alone. */
const ownerOf = (name: string) => /^(.+?)(\(\))?[ .][^ .]+$/.exec(name)?.[1] ?? ''

const asWritten = (name: string) => (name.includes(' ') ? `<${name}>` : name)

/** The lines of a file that use what the app has by now, but not yet in the state that is published. */
export function newIn(file: SourceFile, rooms: Rooms, published: Rooms) {
  const isNew = (room: string, name: string) => rooms[room]?.includes(name) && !published[room]?.includes(name)
  const uses = usesIn(file).filter(({room, name}) => isNew(room, name) && !isNew(room, ownerOf(name)))
  return [...new Set(uses.map(({room, name, line}) => `${line} uses ${asWritten(name)} of ${room}`))]
}
