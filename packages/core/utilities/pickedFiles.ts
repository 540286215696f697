export type PickedFile = {path: string; filename?: string}

type Picked = {path?: string; uri?: string; mime?: string; type?: string; url?: string}

function copy<T>(value: T): T {
  if (Array.isArray(value)) return value.map(copy) as T
  // Only plain records: a file of the browser is handed on as it is.
  if (value === null || typeof value !== 'object' || Object.getPrototypeOf(value) !== Object.prototype) return value
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, copy(field)])) as T
}

/** What an image or file picker gives, in the form that uploads and picture lists take. */
export function handleTransImage<T extends Picked>(picked: T) {
  const ending = (picked.mime || picked.type)?.split('/')[1]
  return {
    ...copy(picked),
    filename: ending ? `${Date.now()}.${ending}` : String(Date.now()),
    path: picked.path || picked.uri,
    url: picked.url || '',
  }
}
