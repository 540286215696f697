import {IconArrowRightNew} from '@tamo/common/assets/icons'
import {cs} from '@tamo/common/styles'
import {textIn} from '@tamo/core/utilities'
import {colors} from '@tamo/theme/constants'
import type {GivenList} from '@tamo/theme/entries'
import {type ComponentProps, useState} from 'react'
import type {StyleProp, TextStyle, ViewStyle} from 'react-native'
import {type BoundProps, PickerRow} from '../../blocks/PickerRow'
import type {NamedRow} from '../../blocks/SearchRow'
import {SheetHeader} from '../../blocks/SheetHeader'
import {useBoundField} from '../../blocks/useBoundField'
import {BottomUp} from '../BottomUp'
import {LockDataSearchList} from '../LockDataSearchList'
import {SearchList} from '../SearchList'

type ListProps<Row extends NamedRow, Data> = Pick<
  ComponentProps<typeof SearchList<Row, Data>>,
  | 'url'
  | 'params'
  | 'searchKey'
  | 'showSearch'
  | 'setData'
  | 'filterLocalEnable'
  | 'renderItemLeft'
  | 'renderItemRight'
  | 'renderLabel'
>

type FormModalProps<Row extends NamedRow, Data> = BoundProps &
  ListProps<Row, Data> & {
    title?: string
    placeholder?: string
    searchPlaceholder?: string
    /** The rows, in the place of a service's. Null: there are none, or those of `url`. */
    lockData?: GivenList<Row>
    /** Anything but an empty value lets `lockData` be searched. */
    searchName?: unknown
    /** The row whose field of this name is `checkedValue()` is marked; with "", the one that the form holds. */
    checkedKey?: string
    checkedValue?: () => unknown
    onSelect?: (row: Row) => void
    /** Whether the value can be cleared. */
    isEmpty?: boolean
    onClear?: (value: '') => void
    format?: (value: string) => string
    /** Height of the sheet, as a share of the window's. */
    percent?: number
    isFlexEnd?: boolean
    containerStyle?: StyleProp<ViewStyle>
    lableStyle?: StyleProp<TextStyle>
    disabledStyle?: StyleProp<TextStyle>
  }

/** A field that holds the name of a row, which is picked in a sheet. */
export function FormModal<Row extends NamedRow, Data = unknown>({
  name = '',
  rules,
  editable,
  title,
  placeholder,
  url,
  searchPlaceholder,
  lockData,
  searchName,
  checkedKey = 'name',
  checkedValue,
  onSelect,
  isEmpty = true,
  onClear,
  format,
  percent = 0.8,
  isFlexEnd,
  containerStyle,
  lableStyle,
  disabledStyle,
  ...list
}: FormModalProps<Row, Data>) {
  const {field, fieldState} = useBoundField(name, rules)
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  const held = textIn(field.value)
  const rows = lockData || (lockData === null && !url && [])
  const fieldOf = (row: Row, key: string) => (row as Record<string, unknown>)[key]

  function selected(row: Row) {
    const current = checkedKey ? checkedValue?.() : field.value
    // A row that lacks the field is not the one that nobody has chosen.
    return current != null && fieldOf(row, checkedKey || 'name') === current
  }
  function pick(row: Row) {
    onSelect?.(row)
    field.onChange((lockData ? row.name : row.name || fieldOf(row, checkedKey)) ?? '')
    close()
  }
  function clear() {
    field.onChange('')
    onClear?.('')
  }

  return (
    <>
      <PickerRow
        text={held && (format?.(field.value) || held)}
        invalid={fieldState.invalid}
        editable={editable}
        placeholder={placeholder}
        title={title}
        onOpen={() => setOpen(true)}
        onClear={isEmpty ? clear : undefined}
        arrow={<IconArrowRightNew size={16} color={colors.placeholderGrey} />}
        atEnd={isFlexEnd}
        style={containerStyle}
        textStyle={lableStyle}
        disabledStyle={disabledStyle}
      />
      <BottomUp isVisible={open} percent={percent} adaptKeyboard onBackdropPress={close}>
        <SheetHeader title={title} titleStyle={[cs.fz17, cs.bold]} onCancel={close} />
        {rows ? (
          <LockDataSearchList
            data={rows}
            title={title}
            searchName={searchName}
            renderItemRight={list.renderItemRight}
            selected={selected}
            onItemPress={pick}
          />
        ) : (
          <SearchList
            {...list}
            url={url ?? '/kms/qel.kms.user.find'}
            placeholder={searchPlaceholder}
            selected={selected}
            onItemPress={pick}
          />
        )}
      </BottomUp>
    </>
  )
}
