export type Path = (string | number)[]

/** A field's name, or its whole path as a text: controls hand `id` on to a view, and a phone takes no list there. */
export const idOf = (path: Path) => (path.length === 1 && typeof path[0] === 'string' ? path[0] : JSON.stringify(path))

export const pathOf = (id: string): Path => (/^\[["\d].*\]$/.test(id) ? JSON.parse(id) : [id])
