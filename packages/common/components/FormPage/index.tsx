import {useMutiPageAction} from '@tamo/core/hooks'
import {recordsIn, textIn} from '@tamo/core/utilities'
import {useLatest} from '@tamo/tamo/held'
import type {GivenList} from '@tamo/theme/entries'
import {StyleSheet} from 'react-native'
import {type BoundProps, PickerRow} from '../../blocks/PickerRow'
import {useBoundField} from '../../blocks/useBoundField'
import type {PageSelectorParams, SelectionRecord} from '../PageSelector/types'

type FormPageProps<Row> = BoundProps &
  Omit<PageSelectorParams<Row>, 'selectedList' | 'look'> & {
    /** Any screen that takes the parameters of "pageSelector". */
    targetRoute?: string
    /** Ticked on opening, whatever the field holds. */
    value?: Row[] | null
    /** Likewise, cut down to the fields that `formater` names. */
    checkList?: GivenList<Row>
    numberOfLines?: number
    /** Whether the value can be cleared. */
    allClear?: boolean
    /** All further ones go to the selector. */
    [parameter: string]: unknown
  }

/** A field that holds the records picked on a screen of their own. */
export function FormPage<Row extends object = SelectionRecord>({
  name = '',
  rules,
  editable = true,
  multiple = false,
  value,
  checkList,
  onSelect,
  numberOfLines,
  allClear,
  ...params
}: FormPageProps<Row>) {
  const {field, fieldState} = useBoundField(name, rules)
  const {navigate} = useMutiPageAction()
  const {title, targetRoute, formater} = params
  const {uniqKey = 'id', labelKey = 'label'} = formater ?? {}
  const tell = useLatest(onSelect)

  function ticked() {
    if (value) return value
    const checked = recordsIn(checkList as GivenList<SelectionRecord>)
    if (checked.length && Object.keys(formater ?? {}).length) {
      return checked.map(record => ({[uniqKey]: record[uniqKey], [labelKey]: record[labelKey]}))
    }
    return Array.isArray(field.value) ? field.value : []
  }
  const open = () =>
    navigate(targetRoute || 'pageSelector', {
      ...params,
      onSelect(list: Row[]) {
        field.onChange(list)
        tell(list)
      },
      selectedList: ticked(),
      look: !editable,
      multiple,
    })

  const labelOf = (entry?: SelectionRecord) => textIn(entry?.[labelKey]) || textIn(entry) || textIn(entry?.[uniqKey])
  return (
    <PickerRow
      text={Array.isArray(field.value) ? field.value.map(labelOf).join(',') : textIn(field.value)}
      invalid={fieldState.invalid}
      editable={editable}
      nothing=""
      title={title}
      numberOfLines={numberOfLines}
      onOpen={open}
      onClear={allClear ? () => field.onChange('') : undefined}
      style={styles.row}
    />
  )
}

const styles = StyleSheet.create({row: {height: 50}})
