/*
 * Shows options as tiles and holds one choice or a list of them, depending on `mode`. Presses and
 * the reset button go through `change`, which stores the new choice and reports it; a new `value`
 * from the owner is stored without a report. The confirm button changes nothing and only hands
 * over the latest choice. Held data is untyped inside, so `listIn` guards each place that needs a
 * list.
 */
import {picked, toggled} from '@tamo/core/choices'
import type {GivenList} from '@tamo/theme/entries'
import {once} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation'
import {Col, Grid} from '@tamo/theme/grid'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native'
import {useFollow, useHeld, useSteps} from '../held'
import {OptionsState, useRequestOptions} from '../options'
import {TamoText} from '../text'
import {useLocale} from '../theme'
import {Heading} from './Heading'
import {OptionItemComponent, type TileStyles, tileHeight} from './OptionItemComponent'
import {type FetchedOptions, keyOf, type SelectorOption} from './options'

/**
 * A single choice that was cleared is reported as undefined, a list as an empty one.
 */
type Selection<Value, Mode> = Mode extends 'multiple' ? Value[] : Value | undefined

type TamoSelectorNewProps<Value, Mode, Params> = FetchedOptions<Value, Params> &
  TileStyles & {
    options?: GivenList<SelectorOption<Value>>
    mode?: Mode
    /** Replaces the choice whenever it changes, unless to none. */
    value?: NoInfer<Selection<Value, Mode>> | null
    /**
     * Used only where `value` is undefined, or null in multiple mode.
     */
    defaultValue?: NoInfer<Selection<Value, Mode>> | null
    title?: ReactNode
    /** Only under a title. */
    description?: string | null
    /**
     * Best a divisor of 24, as a tile's span is the whole part of 24 / `columns`: 4 gives 6, 3
     * gives 8.
     */
    columns?: number
    /**
     * Whether a press may take away the only choice. The reset button clears in either case.
     */
    allowClear?: boolean
    /**
     * Has no effect on a single choice.
     */
    maxSelection?: number
    /** Of the tiles; the two buttons go on working. */
    disabled?: boolean
    showActionButtons?: boolean
    /**
     * Also called by the reset button, before `onReset`.
     */
    onChange?: (selection: NoInfer<Selection<Value, Mode>>) => void
    onReset?: () => void
    onConfirm?: (selection: NoInfer<Selection<Value, Mode>>) => void
    style?: StyleProp<ViewStyle>
  }

/** A grid of tiles, of which one or several are chosen. */
export function TamoSelectorNew<Value, Mode extends 'single' | 'multiple' = 'single', Params = undefined>({
  options,
  params,
  request,
  mode,
  value: given,
  defaultValue,
  title,
  description,
  columns = 4,
  allowClear = true,
  maxSelection,
  disabled = false,
  showActionButtons = true,
  onChange,
  onReset,
  onConfirm,
  style,
  ...tileStyles
}: TamoSelectorNewProps<Value, Mode, Params>) {
  const {Theme} = useLocale({})
  const load = useRequestOptions(options, params as Params, request)
  const multiple = mode === 'multiple'
  // In the place of a list null is none given; as a single choice it may be one of the options.
  const value = multiple ? (given ?? undefined) : given
  const [held, setHeld] = useHeld<unknown>(value === undefined ? defaultValue : value)
  // Undefined leaves the choice as it is. `setHeld` is used rather than `change`, so the owner's
  // own value isn't reported back to it.
  const follow = () => value !== undefined && setHeld(value)
  useFollow(value, follow)
  // A switch of mode reads `value` anew, since what is held has the shape of the other mode.
  useFollow(multiple, follow)
  // Anything but a list, such as undefined or a choice left from single mode, reads as no ticks.
  const listIn = (choice: unknown): Value[] => (Array.isArray(choice) ? choice : [])
  const isChosen = (one: Value) => (multiple ? listIn(held).includes(one) : held === one)

  // Handlers start from `latest.current` and not from `held`, which is fixed for the render they
  // were made in.
  const [latest, change] = useSteps(held, next => {
    setHeld(next)
    onChange?.(next as Selection<Value, Mode>)
  })
  const press = (pressed: Value) => {
    if (!multiple) return change(picked(latest.current, pressed, {clearable: allowClear}))
    const list = listIn(latest.current)
    // With a limit of 2 and A and B ticked, C gets the same list back and isn't in it, so nothing
    // is reported. A press on A then gives `['B']`, after which C fits.
    const next = toggled(list, pressed, {limit: maxSelection, clearable: allowClear})
    // A tile beyond the limit reports nothing; one that can't be cleared reports the same list.
    if (next !== list || list.includes(pressed)) change(next)
  }
  const reset = () => {
    // Goes to no choice at all, not back to `defaultValue`.
    change(multiple ? [] : undefined)
    onReset?.()
  }
  // In multiple mode the owner gets a list even if nothing was ever ticked.
  const confirm = () => onConfirm?.((multiple ? listIn(latest.current) : latest.current) as Selection<Value, Mode>)

  return (
    <View style={[styles.box, style]}>
      {title ? (
        <View style={styles.spaced}>
          <Heading style={styles.title}>{title}</Heading>
          {description ? (
            <TamoText font_size_7 style={{color: Theme.text3}}>
              {description}
            </TamoText>
          ) : null}
        </View>
      ) : null}
      <OptionsState {...load} />
      <Grid gap={TOKEN.space_2} rowGap={0} style={styles.spaced}>
        {load.options.map((option, index) => (
          <Col key={keyOf(option, index)} span={Math.floor(24 / columns)} style={[styles.cell, styles.spaced]}>
            <OptionItemComponent
              {...tileStyles}
              option={option}
              role={multiple ? 'checkbox' : 'radio'}
              chosen={isChosen(option.value)}
              disabled={disabled || Boolean(option.disabled)}
              onPress={() => press(option.value)}
            />
          </Col>
        ))}
      </Grid>
      {showActionButtons && (
        <View style={styles.actions}>
          <Action text="重置" color={Theme.primary6} style={styles.reset} onPress={reset} />
          <Action text="确定" color="#FFFFFF" style={{backgroundColor: Theme.primary6}} onPress={once(confirm)} />
        </View>
      )}
    </View>
  )
}
TamoSelectorNew.displayName = 'TamoSelectorNew'

type ActionProps = {text: string; color: string; style: ViewStyle; onPress: () => void}

/**
 * `style` comes last, so each button adds its own colours to the shared shape.
 */
const Action = ({text, color, style, onPress}: ActionProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={onPress} style={[styles.action, style]}>
    <TamoText font_size_6 style={{color}}>
      {text}
    </TamoText>
  </TouchableOpacity>
)

/**
 * Each cell's `spaced` margin parts the rows, the grid's own `rowGap` being 0.
 */
const styles = StyleSheet.create({
  box: {padding: TOKEN.space_3},
  spaced: {marginBottom: TOKEN.space_3},
  title: {marginBottom: TOKEN.space_1},
  cell: {height: tileHeight, alignItems: 'center', justifyContent: 'center'},
  actions: {flexDirection: 'row', gap: TOKEN.space_3},
  action: {flex: 1, alignItems: 'center', paddingVertical: TOKEN.space_3, borderRadius: TOKEN.border_radius_s},
  reset: {backgroundColor: '#FFFFFF', borderWidth: StyleSheet.hairlineWidth, borderColor: TOKEN.grey_05},
})
