export type FormFile = {
  /** Local address of the file. */
  path: string
  name: string
  type: string
}

/** Puts a file of the phone into a form that is about to be sent. */
export type AppendFile = (form: FormData, field: string, file: FormFile) => Promise<void>
