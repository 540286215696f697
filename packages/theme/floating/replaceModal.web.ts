/** The browser's own does. */
export const replaceModal = (_window: unknown) => {}
