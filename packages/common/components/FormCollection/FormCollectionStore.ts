import type {GivenRecord} from '@tamo/theme/entries'
import type {UseFormReturn} from 'react-hook-form'
import {getItemError, getItemErrorsByErrorTypes} from './errors'

export type Forms = Record<string, UseFormReturn>

export const without = (forms: Forms, name: string): Forms =>
  Object.fromEntries(Object.entries(forms).filter(([other]) => other !== name))

const said = (messages: (string | undefined)[]) => messages.filter((message): message is string => Boolean(message))

/** Several forms under their names, to be checked, read and filled as one. */
export class FormCollectionStore {
  formCollections: Forms = {}

  private named = (name: string) => (Object.hasOwn(this.formCollections, name) ? this.formCollections[name] : undefined)

  private all = () => Object.values(this.formCollections)

  getCurrentInstance = () => this.formCollections

  getCollectionValues = (): GivenRecord =>
    Object.fromEntries(Object.entries(this.formCollections).map(([name, form]) => [name, form.getValues()]))

  /** A field without a value shows its default, so it holds that too. */
  setCollectionValue = (name: string, values?: GivenRecord | null) => {
    const form = this.named(name)
    // By itself the library would make its copy the defaults, and forget the rules until the fields are drawn again.
    // What it tells of the defaults in `formState` lacks those that the fields bring.
    form?.reset({...form.control._defaultValues, ...values}, {keepDefaultValues: true, keepFieldsRef: true})
  }

  /** A form without an entry returns to its defaults. */
  setCollectionsValues = (values?: GivenRecord | null) => {
    for (const name of Object.keys(this.formCollections)) this.setCollectionValue(name, values?.[name])
  }

  triggerCollections = async () => (await Promise.all(this.all().map(form => form.trigger()))).every(Boolean)

  getFieldError = (name: string) => said(getItemError(this.named(name)?.getErrors()))

  getFieldsError = (excluded?: readonly string[]) =>
    said(this.all().flatMap(form => getItemError(form.getErrors(), excluded)))

  updateFormCollections = (forms: Forms) => {
    this.formCollections = forms
  }

  addForm = (name: string, form: UseFormReturn) => this.updateFormCollections({...this.formCollections, [name]: form})

  deleteForm = (name: string) => {
    if (!this.named(name)) throw new Error(`FormStores are not have a form named as ${name}`)
    this.updateFormCollections(without(this.formCollections, name))
  }

  getFieldsErrorsByErrorType = (types?: readonly string[]) =>
    this.all()
      .flatMap(form => getItemErrorsByErrorTypes(form.getErrors(), types))
      .filter(message => message !== undefined && message !== null)

  getFormCollections = () => ({
    getCollectionValues: this.getCollectionValues,
    setCollectionValue: this.setCollectionValue,
    setCollectionsValues: this.setCollectionsValues,
    triggerCollections: this.triggerCollections,
    getFieldsError: this.getFieldsError,
    getFieldError: this.getFieldError,
    updateFormCollections: this.updateFormCollections,
    getFieldsErrorsByErrorType: this.getFieldsErrorsByErrorType,
    addForm: this.addForm,
    deleteForm: this.deleteForm,
    getCurrentInstance: this.getCurrentInstance,
  })
}

export type FormCollections = ReturnType<FormCollectionStore['getFormCollections']>
