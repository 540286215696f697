/** The fields of a record that a page has sent; anything else has none. */
export const fieldsIn = (data: unknown): Record<string, unknown> =>
  data && typeof data === 'object' && !Array.isArray(data) ? {...data} : {}
