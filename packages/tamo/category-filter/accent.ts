/** The same in every theme. */
export const accent = '#1890FF'
