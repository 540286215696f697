/*
 * Shows a phone number in groups of 3, 4 and 4 digits, while the caller receives bare digits.
 */
import {Field} from './Field'
import {Glyph} from './Glyph'

type PhoneFieldProps = {phone: string; onChange: (digits: string) => void; onNext: () => void}

const digitsOf = (text: string) => text.replaceAll(/\D/g, '')

/** "139 1111 0001" */
const grouped = (digits: string) => [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7)].filter(Boolean).join(' ')

export function PhoneField({phone, onChange, onNext}: PhoneFieldProps) {
  // Input with more than 11 digits is ignored as a whole, not cut. The field's limit of 13
  // characters is those 11 digits plus two blanks.
  function change(text: string) {
    const digits = digitsOf(text)
    if (digits.length <= 11) onChange(digits)
  }
  return (
    <Field
      icon={<Glyph name="caidan-shouji" />}
      placeholder="手机号码"
      value={grouped(digitsOf(phone))}
      onChangeText={change}
      maxLength={13}
      keyboardType="numeric"
      autoComplete="tel-national"
      textContentType="telephoneNumber"
      clear="always"
      returnKeyType="next"
      onSubmitEditing={onNext}
    />
  )
}
