import {picked, toggled} from '@tamo/core/choices'
import {useSteps} from '@tamo/tamo/held'
import {coverStringAndNodeToNode} from '@tamo/tamo/text'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {Col, Grid} from '@tamo/theme/grid'
import {Children, Fragment, isValidElement, type ReactNode, useCallback, useRef} from 'react'
import {Card, type CardPress} from './Card'
import {Titled} from './ItemTitle'
import type {FilterFormState} from './useFilterForm'

type Readers<Option> = {
  getOptionValue: (option: Option) => unknown
  getOptionLabel: (option: Option) => ReactNode
  getOptionBadge: (option: Option) => number | null | undefined
}

type CardOptionItem<Option> = {
  option: Option
  optionValue: unknown
  optionLabel: ReactNode
  badge?: number
  isActive: boolean
  handleSelect: () => void
}

type CardGroupContext<Option> = Readers<Option> & {
  options: Option[]
  formState: FilterFormState
  checkSelected: (value: unknown) => boolean
  handleSelect: (option: Option) => void
}

type Extra<Option> = (context: CardGroupContext<Option>) => ReactNode

export type CardGridProps<Option, Value = unknown> = Partial<Readers<Option>> & {
  formState: FilterFormState
  title?: ReactNode
  options?: GivenList<Option>
  multiple?: boolean
  /** Single choice: a press on the chosen chip clears the choice. */
  cancelable?: boolean
  /** The choice holds the options themselves, not their values. */
  isOptionValue?: boolean
  value?: Value | null
  onChange?: (value: Value) => void
  /** In the place of all chips. */
  customRender?: (group: {formState: FilterFormState; options: Option[]}) => ReactNode
  /** In the place of each chip. */
  customItemRender?: (item: CardOptionItem<Option>) => ReactNode
  extraBeforeCustomItemRender?: Extra<Option>
  extraAfterCustomItemRender?: Extra<Option>
  /** Put among the chips one after the other: an `index` counts what was put in before. */
  extraInnerCustomItemConfigs?: GivenList<{index: number; renderItem: Extra<Option>}>
}

type PlainOption = {value?: unknown; label?: ReactNode; badge?: number | null}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Fields that a stored copy leaves out, or holds as null. */
const openEnds: unknown[] = [undefined, null, Infinity, -Infinity]

/** The form holds copies, so lists, records and dates are known by their content. What an element shows doesn't count. */
const contentOf = (value: unknown) =>
  JSON.stringify(value, (_, part) => {
    if (!isRecord(part)) return part
    const fields = Object.keys(part).filter(field => !openEnds.includes(part[field]))
    return isValidElement(part) ? undefined : Object.fromEntries(fields.sort().map(field => [field, part[field]]))
  })

/** What a caller draws keeps its distance from the chips, in a cell of its own unless it brings one. */
const cells = (content: ReactNode, place: string) =>
  Children.toArray(content).map((entry, at) => (
    <Fragment key={`${place}/${at}`}>
      {isValidElement(entry) && entry.type === Col ? entry : <Col>{coverStringAndNodeToNode(entry)}</Col>}
    </Fragment>
  ))

/** Chips, three in a row, that show `value` and own no field. Its children are cells that follow them. */
export function CardGrid<Option>({
  formState,
  title,
  options: given,
  multiple = false,
  cancelable = false,
  isOptionValue = false,
  value,
  onChange,
  getOptionValue = option => (option as PlainOption).value,
  getOptionLabel = option => (option as PlainOption).label,
  getOptionBadge = option => (option as PlainOption).badge,
  customRender,
  customItemRender,
  extraBeforeCustomItemRender,
  extraAfterCustomItemRender,
  extraInnerCustomItemConfigs,
  children,
}: CardGridProps<Option> & {children?: ReactNode}) {
  const options = entriesIn(given)
  const offered = options.map(option => contentOf(getOptionValue(option)))
  /** The value that an entry chooses, be it that value or its option. */
  const chosenBy = (entry: unknown) => {
    if (isRecord(entry) && (isOptionValue || !offered.includes(contentOf(entry)))) {
      try {
        return contentOf(getOptionValue(entry as Option))
      } catch {
        // A value that is no longer offered: the caller's reader need not find its way in one.
      }
    }
    return contentOf(entry)
  }
  const [latest, change] = useSteps(value, next => onChange?.(next))
  const handleSelect = (option: Option) => {
    const optionValue = getOptionValue(option)
    const pressed = isOptionValue ? option : optionValue
    const same = (entry: unknown) => chosenBy(entry) === contentOf(optionValue)
    const held = latest.current
    change(
      multiple ? toggled(held as unknown[], pressed, {same}) : picked(held, pressed, {same, clearable: cancelable}),
    )
  }

  // One handler for good, so that a press draws only the chips that it changes.
  const select = useRef<(place: number) => void>(undefined)
  select.current = place => handleSelect(options[place])
  const press = useCallback((pressed: CardPress) => select.current?.(pressed.value as number), [])

  if (customRender) return <Titled title={title}>{coverStringAndNodeToNode(customRender({formState, options}))}</Titled>

  const several: unknown[] = Array.isArray(value) ? value : []
  const chosen = (multiple ? several : [value]).map(chosenBy)
  const checkSelected = (asked: unknown) => chosen.includes(contentOf(asked))
  const entries = options.map((option, place): ReactNode => {
    const optionValue = getOptionValue(option)
    const item = {
      option,
      optionValue,
      optionLabel: getOptionLabel(option),
      badge: getOptionBadge(option) ?? undefined,
      isActive: checkSelected(optionValue),
    }
    if (customItemRender)
      return cells(customItemRender({...item, handleSelect: () => handleSelect(option)}), `${place}`)
    return (
      <Col key={place} span={8}>
        <Card label={item.optionLabel} value={place} badge={item.badge} selected={item.isActive} onPress={press} />
      </Col>
    )
  })
  const context = {options, formState, getOptionValue, getOptionLabel, getOptionBadge, checkSelected, handleSelect}
  entriesIn(extraInnerCustomItemConfigs).forEach(({index, renderItem}, place) => {
    entries.splice(index, 0, ...cells(renderItem(context), `inner${place}`))
  })
  return (
    <Titled title={title}>
      <Grid gap={8}>
        {cells(extraBeforeCustomItemRender?.(context), 'before')}
        {entries.flat()}
        {children}
        {cells(extraAfterCustomItemRender?.(context), 'after')}
      </Grid>
    </Titled>
  )
}
