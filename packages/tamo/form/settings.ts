import {createContext} from 'react'

export type FormSettings = {
  /** Whether a row shows its help or its error. */
  hasFeedback?: boolean
  layout?: 'horizontal' | 'vertical'
}

export const FormSettingProvider = createContext<FormSettings>({})
