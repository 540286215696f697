/** Where both hold a key, the overrides win. Nested records are not merged. */
export const mergeProps = <Base extends object, Overrides extends object>(
  base: Base | null | undefined,
  overrides: Overrides,
) => ({...base, ...overrides}) as Omit<Base, keyof Overrides> & Overrides
