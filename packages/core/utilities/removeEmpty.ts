/** Leaves out the fields that say nothing; 0, false and empty lists stay. */
export const removeEmpty = <T extends object>(record?: T | null) =>
  Object.fromEntries(
    Object.entries(record ?? {}).filter(([, value]) => value !== null && value !== undefined && value !== ''),
  ) as Partial<T>
