import {ErrorType} from '@tamo/core/utilities'

type Errors = object | null | undefined
type FieldError = {type?: unknown; message?: string} | undefined

const entriesOf = (errors: Errors): (FieldError | Errors[])[] => Object.values(errors ?? {})

const messageOf = (error: FieldError, types: readonly unknown[]) =>
  types.includes(error?.type) ? [error?.message] : []

/** The messages of a form's errors. The rows of a list tell each message once, and never "required". */
export function getItemError(
  errors: Errors,
  excluded: readonly string[] = [ErrorType.REQUIRED],
): (string | undefined)[] {
  const allowed = Object.values(ErrorType).filter(type => !excluded.includes(type))
  return entriesOf(errors).flatMap(entry =>
    Array.isArray(entry) ? [...new Set(entry.flatMap(row => getItemError(row)))] : messageOf(entry, allowed),
  )
}

/** Lists are not searched. */
export const getItemErrorsByErrorTypes = (errors: Errors, types: readonly string[] = []) =>
  entriesOf(errors).flatMap(entry => (Array.isArray(entry) ? [] : messageOf(entry, types)))
