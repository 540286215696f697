export type KeyedWheel = {disabled: boolean; middle?: string; rows?: string[]}

/** Phones turn a wheel by touch, or by what its rows offer a screen reader. */
export const byKeys = (_wheel: KeyedWheel) => ({})
