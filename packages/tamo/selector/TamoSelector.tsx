import {normalize, TOKEN} from '@tamo/theme/foundation'
import {Col, Grid} from '@tamo/theme/grid'
import {type ReactNode, useState} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import {TamoButton, type TamoButtonProps} from '../button'
import {useFollow} from '../held'
import {OptionsState, useRequestOptions} from '../options'
import {useLocale} from '../theme'
import {Heading} from './Heading'
import {type FetchedOptions, keyOf, type SelectorOption} from './options'

type TamoSelectorProps<Value, Params> = FetchedOptions<Value, Params> & {
  option?: SelectorOption<Value>[]
  /** Replaces the choice whenever it changes. */
  value?: Value
  onChange?: (value: Value) => void
  title?: ReactNode
  /** Follows the options in their grid; may be a `Col`. */
  extra?: ReactNode
  /** Of each option, out of 24. */
  span?: number
  textStyle?: StyleProp<TextStyle>
  numberOfLines?: number
  renderLabel?: (option: SelectorOption<Value>, chosen: Value | undefined) => ReactNode
  buttonProps?: TamoButtonProps
}

/** A grid of buttons, of which one is chosen. */
export function TamoSelector<Value, Params = undefined>({
  option: given,
  params,
  request,
  value,
  onChange,
  title,
  extra,
  span = 6,
  textStyle,
  numberOfLines,
  renderLabel,
  buttonProps,
}: TamoSelectorProps<Value, Params>) {
  const {Theme} = useLocale({})
  const load = useRequestOptions(given ?? [], params as Params, request)
  const [selection, setSelection] = useState(value)
  useFollow(value, () => setSelection(value))
  const chosenLook = {
    backgroundColor: Theme.primary1,
    borderColor: Theme.primary4,
    borderWidth: StyleSheet.hairlineWidth,
  }

  return (
    <View>
      <Heading style={styles.title}>{title}</Heading>
      <OptionsState {...load} />
      <Grid role="radiogroup" gap={TOKEN.space_2} rowGap={0}>
        {load.options.map((option, index) => {
          const chosen = option.value === selection
          return (
            <Col key={keyOf(option, index)} span={span}>
              <TamoButton
                role="radio"
                aria-checked={chosen}
                square
                size="m"
                type={chosen ? 'ghost' : 'default'}
                disabled={option.disabled}
                numberOfLines={numberOfLines}
                style={[styles.button, chosen ? chosenLook : styles.plain]}
                textStyle={[{color: chosen ? Theme.primary6 : '#1F2126'}, textStyle]}
                onPress={() => {
                  setSelection(option.value)
                  onChange?.(option.value)
                }}
                {...buttonProps}
              >
                {renderLabel ? renderLabel(option, selection) : option.label}
              </TamoButton>
            </Col>
          )
        })}
        {extra}
      </Grid>
    </View>
  )
}
TamoSelector.displayName = 'TamoSelector'

const styles = StyleSheet.create({
  title: {marginBottom: TOKEN.space_3, marginLeft: TOKEN.space_1},
  // The column sets the width; the button's own padding would only cut the label short.
  button: {marginBottom: TOKEN.space_2, paddingHorizontal: normalize(2)},
  plain: {backgroundColor: TOKEN.grey_05, borderColor: TOKEN.grey_05, borderWidth: 0},
})
