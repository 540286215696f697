import {normalize, TOKEN} from '@tamo/theme/foundation'
import {StyleSheet} from 'react-native'
import {TamoButton, type TamoButtonProps} from '../button'
import {useLocale} from '../theme'

type OptionButtonProps = TamoButtonProps & {chosen: boolean; buttonProps?: TamoButtonProps}

/** One button in a selector's grid. `buttonProps` replace its own. */
export function OptionButton({chosen, textStyle, buttonProps, children, ...button}: OptionButtonProps) {
  const {numberOfLines = 1} = {...button, ...buttonProps}
  const {Theme} = useLocale({})
  const chosenLook = {
    backgroundColor: Theme.primary1,
    borderColor: Theme.primary4,
    borderWidth: StyleSheet.hairlineWidth,
  }
  return (
    <TamoButton
      accessibilityRole="radio"
      aria-checked={chosen}
      square
      size="m"
      type={chosen ? 'ghost' : 'default'}
      style={[styles.button, numberOfLines > 1 && styles.asHighAsOthers, chosen ? chosenLook : styles.plain]}
      textStyle={[{color: chosen ? Theme.primary6 : '#1F2126'}, textStyle]}
      {...button}
      {...buttonProps}
    >
      {children}
    </TamoButton>
  )
}

const styles = StyleSheet.create({
  // The column sets the width; the button's own padding would only cut the label short.
  button: {marginBottom: TOKEN.space_2, paddingHorizontal: normalize(2)},
  // One with two lines makes its neighbours as high.
  asHighAsOthers: {flexGrow: 1},
  plain: {backgroundColor: TOKEN.grey_05, borderColor: TOKEN.grey_05, borderWidth: 0},
})
