/**
 * Copies a row, filling an empty or absent `name` from `store_name`.
 */
export type Named<Row> = Row & {name?: string}

export function named<Row extends object>(row: Row): Named<Row> {
  const {name, store_name} = row as {name?: string; store_name?: string}
  return name || store_name ? {...row, name: name || store_name} : {...row}
}
