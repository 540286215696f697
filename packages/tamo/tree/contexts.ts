import type {TreeValue} from '@tamo/core/trees'
import {createContext, type RefObject} from 'react'
import type {GestureResponderEvent, StyleProp, ViewStyle} from 'react-native'
import type {Keys} from './hooks'
import type {FieldNames} from './nodes'

export type TreeCheckInfo<Node> = {
  /** Absent when a check box was pressed. */
  event?: GestureResponderEvent
  /** True for a plain touch. */
  checked: boolean
  /** Always empty, like `halfCheckedKeys`. */
  checkedNodes: Node[]
  halfCheckedKeys: TreeValue[]
  node: Node
}

export type TreeSettings<Node> = {
  value?: Keys
  /** The key of the open node of each column. */
  expandedKeys?: Keys
  fieldNames?: FieldNames
  checkable?: boolean
  /** True sets every node apart. False ties groups to their children. */
  checkStrictly?: boolean
  /** "row": the label ticks too. */
  clickArea?: 'checkbox' | 'row'
  onCheck?(keys: TreeValue[], info: TreeCheckInfo<Node>): void
  /** After every opening, with the open keys. */
  onSelect?(keys: TreeValue[], info: TreeCheckInfo<Node>): void
}

type TreeState = TreeSettings<object> & {
  /** What the search has left. */
  options?: readonly object[]
  maxLevel?: number
  /** With the ticks that are not drawn yet. */
  latest?: RefObject<Keys>
  setValue?(keys: TreeValue[]): void
  setExpandedKeys?(keys: TreeValue[]): void
}

export type TreeLayout = {
  /** With the search box. */
  height?: number
  columnStyle?: StyleProp<ViewStyle>
}

export const TreeContext = createContext<TreeState>({})

export const UiContext = createContext<TreeLayout>({})
