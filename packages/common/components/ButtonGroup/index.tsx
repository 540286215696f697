import {ButtonPair, type ButtonPairProps} from './ButtonPair'

/** The pair at the foot of a sheet: back to the start, or take it. */
export const ButtonGroup = (props: ButtonPairProps) => <ButtonPair {...props} hasReset hasOk />

type AuthButtonGroupProps = Omit<ButtonPairProps, 'redDot' | 'isSplit'> & {
  resetTextAuth?: boolean
  okTextAuth?: boolean
}

/** Of the pair, those that the person may press. */
export const AuthButtonGroup = ({resetTextAuth = false, okTextAuth = false, ...props}: AuthButtonGroupProps) => (
  <ButtonPair {...props} hasReset={resetTextAuth} hasOk={okTextAuth} />
)
