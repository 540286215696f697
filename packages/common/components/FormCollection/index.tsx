import type {GivenRecord} from '@tamo/theme/entries'
import {
  type ComponentType,
  createContext,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react'
import {FormProvider, type UseFormReturn, useForm} from 'react-hook-form'
import {FormCollectionStore, type FormCollections, type Forms, without} from './FormCollectionStore'

export {getItemError} from './errors'

type FormContextValue = {
  registerForm(name: string, form: UseFormReturn): void
  /** With `form`, another that has taken the name since then stays. */
  unregisterForm(name: string, form?: UseFormReturn): void
  getFormCollectionInstance(): Forms
  getFormCollectionStore(): FormCollections
  /** The default values of each form, by its name. */
  defaultValue?: GivenRecord | null
}

const newCollection = () => new FormCollectionStore().getFormCollections()

export const TamoFormContext = createContext<FormContextValue>({
  registerForm() {},
  unregisterForm() {},
  getFormCollectionInstance: () => ({}),
  getFormCollectionStore: newCollection,
})

/** The collection of the calling component: the one given at first, or a new one. */
export function useForms(store?: FormCollections): [FormCollections] {
  const [forms] = useState(() => store ?? newCollection())
  return [forms]
}

export const useFormsContext = (): [FormCollections] => [use(TamoFormContext).getFormCollectionStore()]

export function useFormCollection(): [Forms, () => Forms] {
  const {getFormCollectionInstance} = use(TamoFormContext)
  return [getFormCollectionInstance(), getFormCollectionInstance]
}

type TamoFormProviderProps = Pick<FormContextValue, 'defaultValue'> & {
  /** The collection to fill; several providers may fill the same. */
  forms?: FormCollections
  children?: ReactNode | ((registered: Forms) => ReactNode)
  ref?: Ref<{getInstance(): Forms}>
}

/** Gathers the forms below it, for itself and for the providers around it. */
export function TamoFormProvider({forms, defaultValue, children, ref}: TamoFormProviderProps) {
  const outer = use(TamoFormContext)
  const [store] = useForms(forms)
  const own = useRef<Forms>({})
  useImperativeHandle(ref, () => ({getInstance: () => own.current}), [])

  const context = useMemo(
    (): FormContextValue => ({
      ...outer,
      defaultValue,
      registerForm(name, form) {
        if (name) {
          own.current = {...own.current, [name]: form}
          store.addForm(name, form)
        }
        outer.registerForm(name, form)
      },
      unregisterForm(name, form = own.current[name]) {
        const left = (held: Forms) => (!form || held[name] === form ? without(held, name) : held)
        own.current = left(own.current)
        store.updateFormCollections(left(store.getCurrentInstance()))
        outer.unregisterForm(name, form)
      },
      getFormCollectionInstance: () => own.current,
      getFormCollectionStore: () => store,
    }),
    [outer, store, defaultValue],
  )

  return (
    <TamoFormContext value={context}>
      {typeof children === 'function' ? children(own.current) : children}
    </TamoFormContext>
  )
}

/** One form of the collection, for the fields below it. It keeps the name with which it came. */
export function TamoFormConsumer({name, children}: {name: string; children?: ReactNode}) {
  const context = use(TamoFormContext)
  const [first] = useState({name, context})
  const form = useForm({mode: 'onBlur', defaultValues: first.context.defaultValue?.[first.name]})
  const [registered] = useState(form)

  useEffect(() => {
    first.context.registerForm(first.name, registered)
    return () => first.context.unregisterForm(first.name, registered)
  }, [first, registered])

  return <FormProvider {...form}>{children}</FormProvider>
}

export const WrapForms =
  <Props extends object>(props: Props) =>
  (Component: ComponentType<Props>) => <Component {...props} />
