/*
 * Fetches the file's address and appends its whole content as a File.
 */
import type {AppendFile} from './types'

export const appendFile: AppendFile = async (form, field, {path, name, type}) => {
  const content = await (await fetch(path)).arrayBuffer()
  form.append(field, new File([content], name, {type}))
}
