import type {AppendFile} from './types'

export const appendFile: AppendFile = async (form, field, {path, name, type}) => {
  // React Native reads the file itself while it sends the form.
  form.append(field, {uri: path, name, type} as unknown as Blob)
}
