import {ZERO} from '@tamo/core/numbers'
import {whichPhone} from '@tamo/phone/device'
import {useState} from 'react'
import {useFormContext, useWatch} from 'react-hook-form'
import {TextField, type TextFieldProps} from '../TextField'
import {isLineQuantity, isPrice, isQuantity, isRatio, type QuantityTest, textOf} from './entries'
import {lineBeforeRatio, lineOf, priceIsSeen, typedPrice, useRule, useStandingRatio, write} from './form'
import {
  afterApprovePrice,
  afterApproveQuantity,
  afterPrice,
  afterQuantity,
  afterRatio,
  afterWrongApproveQuantity,
  afterWrongQuantity,
} from './recalculation'
import type {Figure} from './types'

/**
 * A field recalculates the line in its rule, whenever the form validates it. So the form validates "onBlur", sends what
 * `getValues()` gives, and never reads `isValid`. Other `rules` do away with the recalculation.
 */
type FieldProps = Partial<TextFieldProps>

type ApproveQuantityProps = FieldProps &
  Pick<QuantityTest, 'isNonnegative'> & {
    /** False only tests the entry. */
    hasLinked?: boolean
  }

type QuantityProps = ApproveQuantityProps &
  QuantityTest & {
    /** The field that takes the place of `price` in the amount. */
    multiplyKey?: string
  }

/** An iPhone's number pad has no minus. A returned line keeps the other keyboard when a wrong entry has become 0. */
function useQuantityKeyboard(name: string) {
  const figures = useWatch({name: [name, 'quantity', 'present_quantity']})
  const [returned, setReturned] = useState(false)
  if (!returned && figures.some(figure => Number(figure) < 0)) setReturned(true)
  return returned && whichPhone() === 'ios' ? 'numbers-and-punctuation' : 'numeric'
}

/** What was worked out may have more decimals than a price. The form keeps them, for the way back to another unit. */
const shownPrice = (price: unknown) =>
  String(typeof price === 'number' ? Number(price.toFixed(ZERO.FIXED.PRICE)) : (price ?? ''))

export function Price({name = 'price', ...props}: FieldProps) {
  const form = useFormContext()
  function validate(entry: Figure) {
    const valid = isPrice(entry)
    if (name === 'price') priceIsSeen(form)
    if (!valid) write(form, {[name]: ZERO.FORMAT.PRICE})
    // Under another name, neither a typing error nor the zero that it leaves behind is a price of the line.
    const counts = name === 'price' || name === 'approve_price' || (valid && entry !== ZERO.FORMAT.PRICE)
    const after = name === 'approve_price' ? afterApprovePrice : afterPrice
    if (counts) write(form, after(lineOf(form), valid ? entry : 0))
    return valid
  }
  const rules = useRule(form, name, validate, props.rules)
  return <TextField name={name} keyboardType="numeric" textOfValue={shownPrice} {...props} rules={rules} />
}

export function Quantity({
  name = 'quantity',
  hasLinked = true,
  isNonnegative,
  isFix,
  ruleFunc,
  multiplyKey,
  ...props
}: QuantityProps) {
  const form = useFormContext()
  const keyboardType = useQuantityKeyboard(name)
  function validate(entry: Figure) {
    const line = lineOf(form)
    const valid = isLineQuantity(line, entry, {isNonnegative, isFix, ruleFunc})
    const counts = valid || (isFix && !textOf(entry))
    if (hasLinked) write(form, counts ? afterQuantity(line, name, entry, multiplyKey) : afterWrongQuantity(name))
    return valid
  }
  const rules = useRule(form, name, validate, props.rules)
  return <TextField name={name} keyboardType={keyboardType} {...props} rules={rules} />
}

export function ApproveQuantity({
  name = 'approve_quantity',
  hasLinked = true,
  isNonnegative,
  ...props
}: ApproveQuantityProps) {
  const form = useFormContext()
  const keyboardType = useQuantityKeyboard(name)
  function validate(entry: Figure) {
    const valid = isQuantity(entry, isNonnegative)
    if (hasLinked) write(form, valid ? afterApproveQuantity(lineOf(form), entry) : afterWrongApproveQuantity)
    return valid
  }
  const rules = useRule(form, name, validate, props.rules)
  return <TextField name={name} keyboardType={keyboardType} {...props} rules={rules} />
}

export function Ratio({name = 'ratio', ...props}: FieldProps) {
  const form = useFormContext()
  useStandingRatio(form)
  function validate(entry: Figure) {
    const valid = isRatio(entry)
    // A text stays one: as a number, "1.0" could not be typed on to "1.05".
    const ratio = typeof entry === 'string' ? entry.trim() : entry
    if (valid) write(form, afterRatio(lineBeforeRatio(form), ratio, typedPrice(form, ratio)))
    return valid
  }
  const rules = useRule(form, name, validate, props.rules)
  return <TextField name={name} keyboardType="numeric" {...props} rules={rules} />
}
