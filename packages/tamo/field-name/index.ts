import {createContext} from 'react'

/** The label of the form's row, for a field that has no name of its own. */
export const FieldName = createContext<string | undefined>(undefined)
