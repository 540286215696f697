import type {TextInputProps} from 'react-native'

const verbatim = {autoCapitalize: 'none', autoCorrect: false} as const

/** Tells browser and phone what a field holds, so that they fill it in, or offer to save it. */
export const autofill = {
  account: {autoComplete: 'username'},
  oldPassword: {autoComplete: 'current-password'},
  newPassword: {
    ...verbatim,
    autoComplete: 'new-password',
    // Left to itself, iOS suggests a password with dashes.
    passwordRules: 'minlength: 8; maxlength: 20; required: lower; required: upper; required: digit;',
  },
  phone: {keyboardType: 'numeric', autoComplete: 'tel-national', textContentType: 'telephoneNumber'},
  code: {keyboardType: 'numeric', autoComplete: 'one-time-code'},
} satisfies Record<string, TextInputProps>
