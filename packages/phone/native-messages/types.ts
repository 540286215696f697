/** Hears what the native side has to tell the open web pages. Returns the operation that ends it. */
export type OnNativeMessage = (listener: (fields: object | undefined) => void) => () => void
