// @vitest-environment node
import {createFileSystemWithLib} from 'typescript/fs'
import {API} from 'typescript/sync'
import {afterAll, expect, test} from 'vitest'
import {readRooms} from './names'
import {newIn} from './uses'

const api = new API()
afterAll(() => api.close())

const rooms = ['@tamo/orders', '@tamo/kit']
const config = {
  compilerOptions: {
    module: 'esnext',
    moduleResolution: 'bundler',
    jsx: 'preserve',
    paths: {'@tamo/*': ['./packages/*']},
  },
}

/** What applications find in an app with these two rooms. */
function project(orders: string, kit: string, application = '') {
  const files = {
    '/app/tsconfig.json': JSON.stringify(config),
    '/app/packages/orders/index.ts': orders,
    '/app/packages/kit/index.tsx': kit,
    '/app/remotes/Page.tsx': application,
  }
  const fileSystem = createFileSystemWithLib(Object.entries(files))
  const snapshot = api.createSnapshot({fileSystem, openProjects: ['/app/tsconfig.json']})
  const file = snapshot.getProjects()[0].program.getSourceFile('/app/remotes/Page.tsx')
  return {rooms: readRooms(rooms, api, snapshot), file}
}

const published = project(
  `export const orders = {store: {list: () => []}}
  type State = {count: number}
  export const useOrders = (pick?: (state: State) => unknown) => ({count: 1}) as State
  export const readOrder = () => ({}) as {id: number}`,
  `export function Card(props: {title: string}) { return null }
  Card.Line = () => null
  export const Badge = () => null`,
)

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
}`

test('a release is told apart from the published app by each new thing that it uses, and by nothing else', () => {
  const {rooms, file} = project(
    `export const orders = {store: {list: () => [], close() {}, unused() {}}}
    type State = {count: number; clear(): void; settle(): void}
    export const useOrders = (pick?: (state: State) => unknown) => ({count: 1}) as State
    export const readOrder = () => ({}) as {id: number; memo: string}`,
    `export function Card(props: {title: string; foot?: string}) { return null }
    Card.Line = () => null
    Card.Fold = () => null
    export const Badge = () => null
    export const Seal = () => null
    export type StampProps = {size: number}
    export const Stamp = (props: StampProps) => null`,
    application,
  )
  if (!file) throw new Error('the application has no file')
  expect(newIn(file, rooms, published.rooms)).toEqual([
    '2 uses Stamp of @tamo/kit',
    '4 uses Seal of @tamo/kit',
    '6 uses useOrders().clear of @tamo/orders',
    '7 uses useOrders().settle of @tamo/orders',
    '8 uses orders.store.close of @tamo/orders',
    '10 uses <Card foot> of @tamo/kit',
    '10 uses Card.Fold of @tamo/kit',
    '10 uses Seal of @tamo/kit',
  ])
  expect(newIn(file, rooms, rooms)).toEqual([])
})
