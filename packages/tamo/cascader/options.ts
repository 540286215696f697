/*
 * Gives the caller's records, whose fields may go by other names, one fixed node shape, and
 * answers from that shape whether a node has children, could load some, or opens at all. Records
 * go through `normalized` first, since the predicates and `labelsOf` read the fixed fields only.
 */
import {nodesIn, type TreeValue} from '@tamo/core/trees'
import {textIn} from '@tamo/core/utilities'
import type {ReactNode} from 'react'
import type {DEFAULT_FIELD_NAMES} from './constants'

export type CascaderOption = {
  label?: string | number
  value: TreeValue
  children?: CascaderOption[]
  disabled?: boolean
  /** Only `false` says that children can be loaded. */
  isLeaf?: boolean
  loading?: boolean
  hideSelector?: boolean
  /** A picture's address, or an element. */
  avatar?: ReactNode
  subtitle?: string
  [field: string]: unknown
}

export type FieldNames = typeof DEFAULT_FIELD_NAMES

type Records = readonly object[] | null | undefined

/** Gets the way from the top down to the pressed node, and brings that node's children. */
export type CascaderLoadData = (path: CascaderOption[]) => Records | Promise<Records>

export const hasChildren = (node: CascaderOption) => Boolean(node.children?.length)

export const lacksChildren = (node: CascaderOption) => node.isLeaf === false && !hasChildren(node)

/**
 * Without children, both `isLeaf: false` and a loader are needed; an unset `isLeaf` means a leaf.
 */
export const opens = (node: CascaderOption, loadData?: CascaderLoadData) =>
  hasChildren(node) || (lacksChildren(node) && Boolean(loadData))

export const labelsOf = (path: CascaderOption[]) => path.map(({label}) => textIn(label)).filter(Boolean)

/**
 * The spread comes first so that the fixed fields win: with `names.label` as `name`, `{name: 'A',
 * label: 'x'}` gets the label `A`.
 */
export const normalized = (records: unknown, names: FieldNames): CascaderOption[] =>
  nodesIn(records as Record<string, unknown>[], names).map(
    record =>
      ({
        ...record,
        label: record[names.label],
        value: record[names.value],
        children: record[names.children] ? normalized(record[names.children], names) : undefined,
        isLeaf: record[names.isLeaf],
        loading: record.loading ?? false,
      }) as CascaderOption,
  )
