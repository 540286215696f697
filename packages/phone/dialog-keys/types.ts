/** Keeps the keyboard inside a view for as long as that lies on top; the returned operation ends it. */
export type KeepKeysIn = (view: unknown) => () => void
