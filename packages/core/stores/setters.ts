import type {Given} from '@tamo/theme/entries'

/** Services write null in the place of a list or a record. */
type Taken<Field> = Field extends object ? Given<Field> | null : Field

export type Setters<Fields> = {
  [Name in keyof Fields & string as `set${Capitalize<Name>}`]: (value: Taken<Fields[Name]>) => void
}

/** One `set<Field>` for each field; it replaces the field whole. */
export function setters<Fields extends object>(fields: Fields, set: (part: Partial<Fields>) => void) {
  const operations = Object.keys(fields).map(name => [
    `set${name[0].toUpperCase()}${name.slice(1)}`,
    (value: unknown) => set({[name]: value} as Partial<Fields>),
  ])
  return Object.fromEntries(operations) as Setters<Fields>
}
