import {recordsIn} from '@tamo/core/utilities'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {Fragment, type ReactNode} from 'react'
import {type ControllerRenderProps, useFormContext} from 'react-hook-form'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {FilterFrame, TagRow} from '../../blocks/FilterSection'
import {useBoundField} from '../../blocks/useBoundField'
import {Tag} from '../Tag'

/** `comp` stands in the place of its tag. */
type TagEntry = {key?: string | number | boolean; label?: string; comp?: ReactNode}

type FilterTagsProps<Entry> = {
  /** The field of the form around it. */
  name: string
  data?: GivenList<Entry>
  title?: string
  titleStyle?: StyleProp<TextStyle>
  titleContainerStyle?: StyleProp<ViewStyle>
  /** The field holds the list of the chosen entries, not `{key, label}` of one. */
  multiple?: boolean
  /** With `multiple`: adds "全部". */
  isAll?: boolean
  /** The one chosen tag stays so when it is pressed again. */
  radio?: boolean
  /** What the field gets for the one chosen entry. */
  postData?: (entry: Entry) => unknown
  /** Gets the new list, or the key of the one pressed entry. */
  onChange?(change: Entry[] | Pick<TagEntry, 'key'>, field?: ControllerRenderProps): void
  buttonSize?: string
  btnRadius?: StyleProp<ViewStyle>
  rowStyle?: StyleProp<ViewStyle>
}

const hasKey = ({key}: TagEntry) => (key ?? '') !== ''

export function FilterTags<Entry extends TagEntry>({
  name,
  data: given,
  multiple,
  isAll,
  radio = false,
  postData,
  onChange,
  buttonSize,
  btnRadius,
  rowStyle,
  ...heading
}: FilterTagsProps<Entry>) {
  const {field} = useBoundField(name)
  // A busy phone hands several presses over at once, before the field is drawn anew.
  const {getValues} = useFormContext()
  const data = entriesIn(given)
  if (!data.length) return null

  const hasAll = (value: typeof field.value) => recordsIn(value).length === data.length
  const isChosen = ({key}: Entry, value = field.value) =>
    multiple
      ? recordsIn<Entry>(value).some(entry => entry.key === key)
      : key !== undefined && (value?.key ?? value) === key

  function toggle(entry: Entry) {
    const value = getValues(name)
    const others = recordsIn<Entry>(value).filter(other => hasKey(other) && other.key !== entry.key)
    const next = isChosen(entry, value) ? others : [...others, entry]
    field.onChange(next)
    onChange?.(next, field)
  }
  function toggleAll() {
    const next = hasAll(getValues(name)) ? [] : data
    field.onChange(next)
    onChange?.(next)
  }
  function choose(entry: Entry) {
    const {key, label} = entry
    const wasChosen = isChosen(entry, getValues(name))
    onChange?.({key})
    if (!wasChosen) field.onChange(postData ? postData(entry) : {key, label})
    else if (!radio) field.onChange({key: '', value: ''})
  }

  const look = {buttonSize, containerStyle: btnRadius}
  return (
    <FilterFrame {...heading} marked>
      <TagRow style={rowStyle}>
        {multiple && isAll ? (
          <Tag {...look} active={hasAll(field.value)} onPress={toggleAll}>
            全部
          </Tag>
        ) : null}
        {data.map((entry, place) => (
          <Fragment key={place}>
            {entry.comp || (
              <Tag {...look} active={isChosen(entry)} onPress={() => (multiple ? toggle(entry) : choose(entry))}>
                {entry.label}
              </Tag>
            )}
          </Fragment>
        ))}
      </TagRow>
    </FilterFrame>
  )
}
