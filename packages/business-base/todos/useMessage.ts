import {type RequestOptions, useLoad} from '@tamo/core/requests'
import {useCallback, useRef} from 'react'
import {gatherTodos, type TodoItem} from './gatherTodos'

const none: TodoItem[] = []

/** The work that waits for the person, gathered on mount; `load` tells an empty list from one that is unknown. */
export function useMessage() {
  const appendTo = useRef(none)
  const load = useLoad(async (_: undefined, options?: RequestOptions) => {
    const before = appendTo.current
    const {todos, incomplete} = await gatherTodos(undefined, options)
    return {todos: [...before, ...todos], incomplete}
  })
  const {data, loading, again} = load
  const todoLists = data?.todos ?? none
  const latest = useRef(todoLists)
  latest.current = todoLists

  /** "init" replaces the list; any other mode appends to it. */
  const getTodoList = useCallback(
    (mode?: string) => {
      appendTo.current = mode === 'init' ? none : latest.current
      return again()
    },
    [again],
  )

  return {todoLists, getTodoList, loading, load}
}
