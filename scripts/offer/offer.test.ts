// @vitest-environment node
import {createFileSystemWithLib} from 'typescript/fs'
import {API} from 'typescript/sync'
import {afterAll, expect, test} from 'vitest'
import {inBoth, readRooms} from './names'
import {lostSince, newIn, routesIn} from './uses'

/**
 * One API serves the projects of all tests here, so it is closed only after the last.
 */
const api = new API()
afterAll(() => api.close())

const config = {
  compilerOptions: {
    module: 'esnext',
    moduleResolution: 'bundler',
    jsx: 'preserve',
    paths: {'@tamo/*': ['./packages/*']},
  },
}

/** What applications find in an app with these rooms. */
function project(contents: Record<string, string>, application = '') {
  // The files exist in memory only. The rooms must lie under /packages/, since readRooms passes
  // over members that are declared elsewhere.
  const fileSystem = createFileSystemWithLib([
    ['/app/tsconfig.json', JSON.stringify(config)],
    ['/app/remotes/Page.tsx', application],
    ...Object.entries(contents).map(([room, content]) => [`/app/packages/${room}/index.tsx`, content] as const),
  ])
  const snapshot = api.createSnapshot({fileSystem, openProjects: ['/app/tsconfig.json']})
  const file = snapshot.getProjects()[0].program.getSourceFile('/app/remotes/Page.tsx')
  if (!file) throw new Error('the application has no file')
  // The paths of the config lead these names to /app/packages.
  const rooms = Object.keys(contents).map(room => `@tamo/${room}`)
  return {rooms: readRooms(rooms, api, snapshot), file}
}

/**
 * Its rooms hold orders, orders.store, orders.store.list, useOrders, useOrders().count and
 * readOrder, then Card, Card.Line, "Card title" and Badge. What readOrder answers isn't listed, as
 * its name isn't that of a hook.
 */
const published = project({
  orders: `export const orders = {store: {list: () => []}}
  type State = {count: number}
  export const useOrders = (pick?: (state: State) => unknown) => ({count: 1}) as State
  export const readOrder = () => ({}) as {id: number}`,
  kit: `export function Card(props: {title: string}) { return null }
  Card.Line = () => null
  export const Badge = () => null`,
})

/**
 * The expected places below begin with line numbers counted from this first import, so a line put
 * in or taken out shifts them.
 */
const application = `import * as kit from '@tamo/kit'
import {Card as Box, Stamp, type StampProps} from '@tamo/kit'
import {orders, readOrder, useOrders} from '@tamo/orders'
export {Badge, Seal as Mark} from '@tamo/kit'
export default function Page() {
  const {count, clear} = useOrders()
  const settle = useOrders(state => state.settle)
  const {store: {list, close}} = orders
  const text = readOrder().memo
  return <Box title="a" foot="b"><Box.Line /><Box.Fold /><Stamp size={1} /><kit.Badge /><kit.Seal /></Box>
}
const seal = import(/* later */ '@tamo/kit').then(({Badge, Seal}) => Seal)
const ribbon = lazy(async () => ({default: (await import('@tamo/ribbon')).Ribbon}))
export * from '@tamo/ribbon'
import '@tamo/ribbon'`

test('a release is told apart from the published app by each new thing that it uses, and by nothing else', () => {
  const contents = {
    orders: `export const orders = {store: {list: () => [], close() {}, unused() {}}}
    type State = {count: number; clear(): void; settle(): void}
    export const useOrders = (pick?: (state: State) => unknown) => ({count: 1}) as State
    export const readOrder = () => ({}) as {id: number; memo: string}`,
    kit: `export function Card(props: {title: string; foot?: string}) { return null }
    Card.Line = () => null
    Card.Fold = () => null
    export const Badge = () => null
    export const Seal = () => null
    export type StampProps = {size: number}
    export const Stamp = (props: StampProps) => null`,
    ribbon: 'export const Ribbon = () => null',
  }
  const {rooms, file} = project(contents, application)
  expect(newIn(file, rooms, published.rooms)).toEqual([
    '2 uses Stamp of @tamo/kit',
    '4 uses Seal of @tamo/kit',
    '6 uses useOrders().clear of @tamo/orders',
    '7 uses useOrders().settle of @tamo/orders',
    '8 uses orders.store.close of @tamo/orders',
    '10 uses <Card foot> of @tamo/kit',
    '10 uses Card.Fold of @tamo/kit',
    '10 uses Seal of @tamo/kit',
    '12 uses Seal of @tamo/kit',
    '13 uses @tamo/ribbon',
    '14 uses @tamo/ribbon',
    '15 uses @tamo/ribbon',
  ])
  // Compared with its own rooms, the same file has nothing new to tell.
  expect(newIn(file, rooms, rooms)).toEqual([])
})

test('so is one that uses what not every app of its version name has', () => {
  const page = `import {Card} from '@tamo/kit'
  import {Ribbon} from '@tamo/ribbon'`
  const {rooms, file} = project({kit: 'export const Card = 1', ribbon: 'export const Ribbon = 1'}, page)
  const {rooms: second} = project({kit: 'export const Badge = 1'})
  // Kit is in both apps but they share no name of it, so it stays with an empty list, while ribbon
  // drops out. That is why Card is told by its name below, and ribbon as a whole room.
  const common = [second, rooms].reduce(inBoth, rooms)
  expect(newIn(file, rooms, common)).toEqual(['1 uses Card of @tamo/kit', '2 uses @tamo/ribbon'])
})

test('so is one that opens a page which the published app has no route for', () => {
  const {file} = project(
    {},
    `type Place = 'Stamp'
    const rows = [{title: 'Stamps', page: 'RemoteAppErp.Photos'}, {title: '', page: 'RemoteAppErp.Order'}]
    const open = () => navigation.navigate('Stamp')
    const openOwn = () => navigation.navigate(\`\${remoteApp}.Detail\`)`,
  )
  const newRoutes = ['Stamp', 'RemoteAppErp.Photos', 'RemoteAppErp.Detail', 'RemoteAppSms.Detail']
  expect(routesIn(file, newRoutes, 'RemoteAppErp')).toEqual([
    '2 opens RemoteAppErp.Photos',
    '3 opens Stamp',
    '4 opens RemoteAppErp.Detail',
  ])
})

test('an app is told apart from the one before by each thing that applications no longer find', () => {
  const {rooms} = project({
    orders: `export const orders = {shop: {list: () => []}}
    export const useOrders = () => ({}) as {total: number}`,
    kit: 'export function Card(props: {heading: string}) { return null }',
  })
  // Also lost is orders.store.list, but it goes unsaid because its owner orders.store is told.
  // Card and useOrders remain, so only their lost parts appear. The new names shop, total and
  // heading don't show, and ribbon, gone as a room, is told without its names.
  expect(lostSince({...published.rooms, '@tamo/ribbon': ['Ribbon']}, rooms)).toEqual([
    'orders.store of @tamo/orders',
    'useOrders().count of @tamo/orders',
    'readOrder of @tamo/orders',
    'Card.Line of @tamo/kit',
    '<Card title> of @tamo/kit',
    'Badge of @tamo/kit',
    '@tamo/ribbon',
  ])
})
