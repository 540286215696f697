import {entriesIn} from '@tamo/theme/entries'
import {textIn} from './fromOutside'
import {readFields} from './storeFields'

const text = (value: unknown) => (typeof value === 'string' ? value : textIn(value) || undefined)
const list = (value: unknown) => (Array.isArray(value) ? entriesIn(value) : undefined)

/**
 * The parameters of a route, which remote applications, web pages and notifications give as well. Of what is named here,
 * texts are texts and lists are lists, or they are not there.
 */
export const readParams = <Params extends object>(
  params: Params | null | undefined,
  named: {texts?: (keyof Params & string)[]; lists?: (keyof Params & string)[]},
) =>
  readFields((params ?? {}) as Partial<Params>, {
    ...Object.fromEntries((named.texts ?? []).map(name => [name, text])),
    ...Object.fromEntries((named.lists ?? []).map(name => [name, list])),
  })
