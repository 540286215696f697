import {personal} from '@tamo/core/session'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'

const fields = {warningObj: {num: 0, prompt: false}}

/** Warnings of the expiry check, as the application's tile shows them. */
export const useWarningStore = personal(
  create(
    combine(fields, set => ({
      setWarningObj: (part: Partial<typeof fields.warningObj>) =>
        set(({warningObj}) => ({warningObj: {...warningObj, ...part}})),
    })),
  ),
)
