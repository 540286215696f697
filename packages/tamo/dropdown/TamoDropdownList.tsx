import {toggled} from '@tamo/core/choices'
import type {GivenList} from '@tamo/theme/entries'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {givingWay} from '@tamo/theme/long-label'
import {type ComponentProps, type ReactNode, useState} from 'react'
import {type DimensionValue, Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {TamoButtonGroup} from '../button'
import {useFieldReset} from '../form/useFieldReset'
import {useFollow, useSteps} from '../held'
import {useRequestOptions} from '../options'
import {TamoPopup} from '../popup'
import {TamoSearch} from '../search'
import {useLocale} from '../theme'
import {OptionRows} from './OptionRows'
import {TamoBaseDropdownList, triggerBox} from './TamoBaseDropdownList'
import {TamoDropdownListButton} from './TamoDropdownListButton'

export type TamoDropdownListProps<Value, Option, Params> = {
  options?: GivenList<Option>
  request?: (params: Params) => Promise<GivenList<Option>>
  params?: Params
  fieldName?: {label?: string; value?: string}
  /** A list, in single choice too. */
  value?: Value[] | null
  defaultValue?: Value[] | null
  onChange?: (values: Value[]) => void
  isMultiSelect?: boolean
  /** The trigger shows `value`; false: what is marked in the list. */
  isFormItem?: boolean
  /** In single choice the trigger names 0 and false, too. */
  namesZero?: boolean
  /** Of the form field that "重置" resets; it then reports what the field holds, which may be nothing. */
  id?: string
  placeholder?: string
  width?: DimensionValue
  /** Of the trigger, unless `horizontal`. */
  style?: StyleProp<ViewStyle>
  showSearch?: boolean
  filterOption?: (text: string, option: Option) => unknown
  searchConfig?: ComponentProps<typeof TamoSearch>
  /** Opens over the right half of the window. */
  horizontal?: boolean
  /** Without effect. */
  allowNullSelect?: boolean
}

/** The values are those of the options, unless a field of another name holds them. */
export function TamoDropdownList<Value, Option extends object, Params = object>(
  props: TamoDropdownListProps<Value, Option & {value?: Value | null}, Params> & {fieldName?: {value?: 'value'}},
): ReactNode
export function TamoDropdownList<Value, Option extends object, Params = object>(
  props: TamoDropdownListProps<Value, Option, Params>,
): ReactNode
export function TamoDropdownList<Value, Option extends object, Params = object>({
  options: given,
  request,
  params = {} as Params,
  fieldName: {label: labelField = 'label', value: valueField = 'value'} = {},
  value,
  defaultValue,
  onChange,
  isMultiSelect = false,
  isFormItem = true,
  namesZero = false,
  id,
  placeholder = '请选择',
  width,
  style,
  showSearch = false,
  filterOption,
  searchConfig,
  horizontal = false,
}: TamoDropdownListProps<Value, Option, Params>) {
  const load = useRequestOptions(given, params, request)
  const [search, setSearch] = useState('')
  // Here, for the panel is there only while it is open.
  const resetField = useFieldReset<Value[]>(id)
  // An empty field of a form comes as "".
  const chosen = value || []
  const [marked, setMarked] = useState(value == null ? (defaultValue ?? []) : chosen)
  // By content: callers write these lists anew on every draw.
  useFollow(JSON.stringify(defaultValue), () => defaultValue && setMarked(defaultValue))
  useFollow(JSON.stringify(value), () => setMarked(chosen))
  const [latest, mark] = useSteps(marked, setMarked)

  const rows = load.options.map(option => {
    const fields = option as Record<string, unknown>
    return {option, label: (fields[labelField] ?? undefined) as string | undefined, value: fields[valueField] as Value}
  })
  const matches = ({option, label = ''}: (typeof rows)[number]) =>
    filterOption ? filterOption(search, option) : `${label}`.toLowerCase().includes(search.toLowerCase())

  const shown = isFormItem ? chosen : marked
  const first = shown[0]
  const row = rows.find(({value}) => value === first)
  const named = isMultiSelect ? shown.length === 1 : first || (namesZero && (first ?? '') !== '' && row)
  const label = named ? row?.label : placeholder
  const fitting = givingWay(label, StyleSheet.flatten([triggerBox, !horizontal && style]).height)
  const button = (visible: boolean) => (
    <TamoDropdownListButton visible={visible} width={width} isMultiSelect={isMultiSelect} selectedValue={shown}>
      {label}
    </TamoDropdownListButton>
  )

  function panel(close: () => void) {
    const pick = (picked: Value) => {
      if (isMultiSelect) return mark(before => toggled(before, picked))
      mark([picked])
      close()
      onChange?.([picked])
    }
    const confirm = () => {
      // A copy: the owner may sort or extend what it gets.
      onChange?.([...latest.current])
      close()
    }
    const reset = () => {
      if (resetField) {
        const initial = resetField()
        mark(initial || [])
        onChange?.(initial as Value[])
      }
      close()
    }
    return (
      <>
        {showSearch && (
          <TamoSearch
            searchbarStyle={styles.search}
            {...searchConfig}
            inputConfig={{autoFocus: false, value: search}}
            onChange={setSearch}
          />
        )}
        <OptionRows
          rows={search ? rows.filter(matches) : rows}
          marked={marked}
          multiple={isMultiSelect}
          load={load}
          onPick={pick}
        />
        {isMultiSelect && <Footer onReset={reset} onConfirm={confirm} />}
      </>
    )
  }

  return horizontal ? (
    <AtTheSide style={fitting} button={button} panel={panel} />
  ) : (
    <TamoBaseDropdownList
      style={[fitting, style]}
      contentStyle={styles.content}
      renderText={button}
      popupRender={(_visible, _anchor, setVisible) => panel(() => setVisible(false))}
    />
  )
}

type AtTheSideProps = {
  style?: ViewStyle
  button: (visible: boolean) => ReactNode
  panel: (close: () => void) => ReactNode
}

function AtTheSide({style, button, panel}: AtTheSideProps) {
  const [visible, setVisible] = useState(false)
  const close = () => setVisible(false)
  return (
    <>
      <Pressable role="button" aria-expanded={visible} onPress={() => setVisible(true)} style={[styles.centred, style]}>
        {button(visible)}
      </Pressable>
      <TamoPopup horizontal safeAreaInsetTop role="dialog" visible={visible} onClose={close}>
        {panel(close)}
        <TamoPopup.KeyboardShim />
      </TamoPopup>
    </>
  )
}

function Footer({onReset, onConfirm}: {onReset: () => void; onConfirm: () => void}) {
  const {border1: borderColor} = useLocale({}).Theme
  return (
    <TamoButtonGroup
      style={[styles.footer, {borderColor}]}
      onCancel={onReset}
      onOk={onConfirm}
      cancelConfig={{
        content: '重置',
        style: [styles.action, styles.reset, {borderColor}],
        textStyle: styles.actionText,
      }}
      oKConfig={{content: '确定', style: styles.action, textStyle: styles.actionText}}
    />
  )
}

const styles = StyleSheet.create({
  content: {borderBottomLeftRadius: normalize(12), borderBottomRightRadius: normalize(12)},
  centred: {...triggerBox, justifyContent: 'center'},
  // The theme's own fill is made for the page header, and can't be seen on white.
  search: {backgroundColor: TOKEN.grey_05},
  footer: {borderTopWidth: StyleSheet.hairlineWidth, paddingVertical: normalize(12)},
  // Half a window has no room for more.
  action: {paddingHorizontal: 0},
  reset: {backgroundColor: '#fff'},
  actionText: {fontSize: normalize(16), fontWeight: 'normal'},
})
