/*
 * Shows the records held by a form field as tags, and opens a selector screen to pick others. The
 * field is the one store: its value is drawn as tags and handed to the selector, whose answer
 * comes back through take into the field.
 */
import {CommonActions, useNavigation} from '@react-navigation/native'
import {recordsIn, textIn} from '@tamo/core/utilities'
import {useLatest} from '@tamo/tamo/held'
import {Fragment, type ReactNode} from 'react'
import {FilterFrame, MOST_TAGS, PickCount, TagRow} from '../../blocks/FilterSection'
import {useBoundField} from '../../blocks/useBoundField'
import type {PageSelectorParams, SelectionRecord} from '../PageSelector/types'
import {Tag} from '../Tag'

type FilterPagesProps<Row> = Omit<PageSelectorParams<Row>, 'selectedList'> & {
  /** The field of the form around it, which holds the picked records. */
  name: string
  disabled?: boolean
  buttonSize?: string
  /** Opens "selectStoreH5" in the place of "pageSelector". */
  useH5?: boolean
  /** All further ones go to the selector. */
  [parameter: string]: unknown
}

/** The records picked on a screen of their own, as tags. */
export function FilterPages<Row extends object = SelectionRecord>({
  name,
  onSelect,
  multiple = false,
  disabled = false,
  buttonSize,
  useH5,
  showTag = false,
  ...params
}: FilterPagesProps<Row>) {
  const {field} = useBoundField(name)
  const navigation = useNavigation()
  const picked = recordsIn<SelectionRecord>(field.value)
  const {labelKey = 'label'} = params.formater ?? {}
  const tell = useLatest(onSelect)

  // The caller is told before the field is written, so the form still holds the former list at
  // that moment.
  function take(list: Row[]) {
    tell(list)
    field.onChange(list)
  }
  // The first screen gets bare ids and answers with an object around the list; the second gets
  // whole records and answers with the list itself. For the second, selectedList and onSelect
  // follow the spread, so a further parameter of the same name can't replace them.
  const open = () =>
    navigation.dispatch(
      useH5
        ? CommonActions.navigate('selectStoreH5', {
            isMultiple: multiple,
            postUrl: params.url,
            cacheKey: params.cacheKey,
            postParams: params.extraParams,
            storeIds: picked.map(({id}) => id),
            onSelect: ({list}: {list: Row[]}) => take(list),
          })
        : CommonActions.navigate('pageSelector', {multiple, showTag, ...params, selectedList: picked, onSelect: take}),
    )
  // Clearing empties the whole field, so a tag gets it only for a single pick that isn't disabled.
  const clear = multiple || disabled ? undefined : () => field.onChange([])

  // Tags stop at MOST_TAGS, while PickCount gets the full number. A record's comp replaces its
  // tag, and the clearing press with it.
  return (
    <FilterFrame title={params.title}>
      <TagRow>
        {picked.slice(0, MOST_TAGS).map((record, place) => (
          <Fragment key={place}>
            {(record.comp as ReactNode) || (
              <Tag active buttonSize={buttonSize} onPress={clear}>
                {textIn(record[labelKey])}
              </Tag>
            )}
          </Fragment>
        ))}
        <PickCount count={picked.length} />
        {disabled ? null : (
          <Tag active buttonSize={buttonSize} onPress={open}>
            选择
          </Tag>
        )}
      </TagRow>
    </FilterFrame>
  )
}
