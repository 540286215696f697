/** What a person must be allowed to do. It is written beside the menu entry, tab or action that it guards. */
export type HasAuthSpec =
  | boolean
  /** Id of a right; one of more digits than a number holds is a text. */
  | number
  | string
  | readonly [path: string, action: string]
  | {op: 'and' | 'or'; children: readonly HasAuthSpec[]}
