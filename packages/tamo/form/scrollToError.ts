import {normalize} from '@tamo/theme/foundation'
import type {ValidateErrorEntity} from 'rc-field-form/es/interface'
import {createContext, type RefObject, useContext, useState} from 'react'
import type {ScrollView, View} from 'react-native'
import {idOf} from './fieldId'

export type RowRef = RefObject<View | null>

type Registry = {register(name: string, row: RowRef): void; unregister(name: string): void}

/** Both have it; the types don't know. */
type Scroller = ScrollView & {getInnerViewRef(): View}

export const FormScrollProvider = createContext<Registry | undefined>(undefined)

export const useFormScrollContext = () => useContext(FormScrollProvider)

export const useFormScrollToError = () => useState(createRegistry)[0]

function createRegistry() {
  const rows = new Map<string, RowRef>()
  const contextValue: Registry = {
    register: (name, row) => void rows.set(name, row),
    unregister: name => void rows.delete(name),
  }

  /** Brings the uppermost wrong row into view. `failure` is what `validateFields` has rejected with. */
  async function scrollToError(failure: unknown, scrollView?: ScrollView | RefObject<ScrollView | null> | null) {
    // The messages come and go first: they move the rows.
    await new Promise(requestAnimationFrame)
    const scroller = (scrollView && 'current' in scrollView ? scrollView.current : scrollView) as Scroller | null
    if (!scroller) return
    // They are listed as they were mounted, which is not always as they stand.
    const {errorFields = []} = (failure ?? {}) as Partial<ValidateErrorEntity>
    const wrong = errorFields.flatMap(({name}) => rows.get(idOf(name))?.current ?? [])
    const top = Math.min(...(await Promise.all(wrong.map(row => topOf(row, scroller.getInnerViewRef())))))
    if (Number.isFinite(top)) scroller.scrollTo({y: Math.max(0, top - normalize(12))})
  }
  return {contextValue, scrollToError}
}

const topOf = (row: View, content: View) =>
  new Promise<number>(resolve =>
    row.measureLayout(
      content,
      (_, top) => resolve(top),
      () => resolve(Infinity),
    ),
  )
