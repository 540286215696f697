import type {KeyedWheel} from './byKeys'

/** A browser scrolls what has the focus by its keys, and reads out the row in the middle. */
export const byKeys = ({disabled, middle, rows}: KeyedWheel) => ({
  role: 'listbox',
  'aria-label': '选项',
  'aria-activedescendant': middle,
  'aria-owns': rows?.join(' '),
  tabIndex: disabled ? -1 : 0,
})
