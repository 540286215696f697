import type {PickSettings, UploadConfig} from '@tamo/core/uploads'
import {textIn} from '@tamo/core/utilities'
import {fieldsIn} from '../fieldsIn'

const suffixesIn = (list: unknown) => (Array.isArray(list) ? list.map(textIn).filter(Boolean) : undefined)
const numberIn = (field: unknown) => (Number(field) > 0 ? Number(field) : undefined)
const mediaTypeIn = (field: unknown) => (['photo', 'video', 'any'] as const).find(type => type === field)

/** Puts the values that were read in the place of the fields, and adds none that the page didn't send. */
const overlaid = (fields: Record<string, unknown>, read: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(fields)
      .map(([name, value]) => [name, Object.hasOwn(read, name) ? read[name] : value])
      .filter(([, value]) => value !== undefined),
  )

const limitsIn = ({suffix, maxSize, maxFiles, mediaType}: Record<string, unknown>) => ({
  suffix: suffixesIn(suffix),
  maxSize: numberIn(maxSize),
  maxFiles: numberIn(maxFiles),
  mediaType: mediaTypeIn(mediaType),
})

function settingsIn(data: unknown): PickSettings {
  const fields = fieldsIn(data)
  return overlaid(fields, {...limitsIn(fields), customToast: undefined})
}

/** A page's request with its members in the forms that the app reads. */
export const requestIn = (fields: Record<string, unknown>): UploadConfig =>
  overlaid(fields, {
    ...limitsIn(fields),
    store_name: textIn(fields.store_name),
    params: fieldsIn(fields.params),
    config: settingsIn(fields.config),
    uploadConfig: settingsIn(fields.uploadConfig),
  })
