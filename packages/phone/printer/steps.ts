import type {LabelCommand} from './types'

/** In the printers' language a line break ends a command, and what follows it would be one of its own. */
export const withoutControls = (text: string) => text.replace(/[^ -~\u00a0-\uffff]/g, ' ')

export const step = (type: LabelCommand['type'], command: string, ...value: (string | number)[]): LabelCommand => ({
  type,
  command,
  value: value.map(operand => withoutControls(String(operand))),
})
