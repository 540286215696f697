import {ErrorType} from '@tamo/core/utilities'

type Errors = object | null | undefined
type FieldError = {type?: unknown; message?: string} | undefined
/** The errors of the rows. The list's own lies beside them. */
type ListErrors = Errors[] & {root?: FieldError}

const entriesOf = (errors: Errors): (FieldError | ListErrors)[] => Object.values(errors ?? {})

const messageOf = (error: FieldError, types: readonly unknown[]) =>
  types.includes(error?.type) ? [error?.message] : []

/** The messages of a form's errors. The rows of a list tell each message once, and never "required". */
export function getItemError(
  errors: Errors,
  excluded: readonly string[] = [ErrorType.REQUIRED],
): (string | undefined)[] {
  const allowed = Object.values(ErrorType).filter(type => !excluded.includes(type))
  return entriesOf(errors).flatMap(entry =>
    Array.isArray(entry)
      ? [...new Set([...messageOf(entry.root, allowed), ...entry.flatMap(row => getItemError(row))])]
      : messageOf(entry, allowed),
  )
}

/** The rows of a list are not searched. */
export const getItemErrorsByErrorTypes = (errors: Errors, types: readonly string[] = []) =>
  entriesOf(errors).flatMap(entry => messageOf(Array.isArray(entry) ? entry.root : entry, types))
