import {useLoginStore} from '@tamo/core/sign-in'

const form = () => useLoginStore.getState().params.phonePwd

/**
 * To be called before a request: gives the operation that fills the sign-in form after the answer. Whoever has gone back
 * meanwhile and typed there keeps what they have typed.
 */
export function signInFormFiller() {
  const before = form()
  return (entries: Partial<typeof before>) => {
    if (form() === before) useLoginStore.getState().setParams(entries, '2')
  }
}
