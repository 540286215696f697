/*
 * Filter fields whose values are picked on another screen. `RouteGroup` does the common work: it
 * hides the popup, navigates with the picks so far and an `onSelect` callback, then shows the
 * returned records, writes their ids to the form and lets the popup follow its owner again. The
 * form holds only ids; the records, needed for the chip's label, are kept beside it by `useShown`.
 * The three exported groups differ in the route, the parameters they send and how they read the
 * answer.
 */
import {CommonActions} from '@react-navigation/native'
import {TamoText} from '@tamo/tamo/text'
import {entriesIn, type GivenList, type GivenRecord} from '@tamo/theme/entries'
import {showToast} from '@tamo/theme/floating'
import {Col, Grid} from '@tamo/theme/grid'
import {type ReactNode, useEffect} from 'react'
import {StyleSheet} from 'react-native'
import {Card} from './Card'
import {asGroup, type GroupProps, useField, useShown} from './field'
import {Titled} from './ItemTitle'

type Picks = GivenRecord[]

type Picked = {list: Picks; ids: unknown[]}

type RouteGroupProps<Settings> = GroupProps & {
  defaultValue?: GivenList<Picks[number]>
  /** Go on to the selection screen; the group reads its settings from them. */
  listParams?: Settings & GivenRecord
  /** Of the chip, for several picks. */
  checkMultipleText?: string
}

type Selector = {
  route?: string
  idKey?: string
  labelKey?: string
  /** From so many picks on, the chip counts them. */
  countsFrom: number
  /** Tells the screen what is picked so far. */
  params: (picked: Picked) => object
  read: (result: unknown) => Picked
}

/**
 * The ids keep the order of the list.
 */
const byKey = (list: Picks, key: string): Picked => ({list, ids: list.map(pick => pick[key])})

/**
 * A missing result, or one without list or ids, counts as nothing picked.
 */
function listAndIds(result: unknown): Picked {
  const {list, ids} = (result ?? {}) as Partial<Picked>
  return {list: entriesIn(list), ids: ids ?? []}
}

/** A chip that opens a selection screen, and a field with the ids of what was picked there. */
function RouteGroup({
  route,
  idKey = 'id',
  labelKey = 'label',
  countsFrom,
  params,
  read,
  ...props
}: RouteGroupProps<object> & Selector) {
  const {title, defaultValue, listParams, checkMultipleText = '多个选项'} = props
  const {formState, name, navigation, isPageFocused, forcePopupVisible, setForcePopupVisible} = props
  // The default is taken at the first render; a later one doesn't replace it.
  const {initial, shown: picks, show, steps} = useShown(entriesIn(defaultValue))
  const {write} = useField(props, byKey(initial, idKey).ids, steps)

  // Back without a pick, or no screen has opened. The navigator is asked: `isPageFocused` hears of a leaving later.
  useEffect(() => {
    if (forcePopupVisible === false && navigation.isFocused()) setForcePopupVisible(undefined)
  }, [isPageFocused, forcePopupVisible])

  const onSelect = (result: unknown) => {
    // The shown records and the ids come from one reading, so the chip and the field change
    // together.
    const {list, ids} = read(result)
    show(list)
    write(ids)
    setForcePopupVisible(undefined)
  }
  const open = () => {
    // Checked before the popup is hidden, so it stays open behind the message.
    if (!route) return showToast('未配置筛选数据来源页面', {kind: 'fail'})
    setForcePopupVisible(false)
    // The records come from what is shown, the ids from the form. They are spread after
    // `listParams`, so they and `onSelect` win over settings of the same name.
    const picked = params({list: picks, ids: formState.form.getValues(name) as unknown[]})
    navigation.dispatch(CommonActions.navigate(route, {...listParams, ...picked, onSelect}))
  }

  const chosen = picks.length > 0
  // With `countsFrom` at 2, one pick shows its own label, and two show the general text with a
  // badge of 2. At 1 even a single pick is counted; at Infinity the first pick's label is shown
  // however many there are.
  const counted = picks.length >= countsFrom
  const named = chosen && !counted
  const text = named ? (picks[0][labelKey] as ReactNode) : counted ? checkMultipleText : '选择'
  return (
    <Titled title={title}>
      <Grid gap={8}>
        <Col span={named ? undefined : 8}>
          <Card
            label={
              <TamoText font_size_4 primary_10={chosen}>
                {text}
              </TamoText>
            }
            badge={counted ? picks.length : undefined}
            selected={chosen}
            style={named && styles.named}
            onPress={open}
          />
        </Col>
      </Grid>
    </Titled>
  )
}

type SeveralByDefault = RouteGroupProps<{isMultiple?: boolean}>

/**
 * Several picks are the default: only an explicit false turns the counting off.
 */
const countsFrom = ({listParams}: SeveralByDefault) => ((listParams?.isMultiple ?? true) ? 2 : Infinity)

/**
 * The screen may answer with an array, of which just label and id are kept, or with an object that
 * holds list and ids.
 */
export const GenericChoice = asGroup((props: SeveralByDefault & {filterOptionsRoute?: string}) => (
  <RouteGroup
    {...props}
    route={props.filterOptionsRoute}
    countsFrom={countsFrom(props)}
    params={({list}) => ({selected: list})}
    read={result =>
      Array.isArray(result)
        ? byKey(
            entriesIn(result).map(({label, id}) => ({label, id})),
            'id',
          )
        : listAndIds(result)
    }
  />
))

export const StoreGroup = asGroup((props: SeveralByDefault) => (
  <RouteGroup
    {...props}
    route="selectStoreH5"
    countsFrom={countsFrom(props)}
    params={({ids}) => ({storeIds: ids})}
    read={listAndIds}
  />
))

export const SelectorGroup = asGroup(
  (props: RouteGroupProps<{multiple?: boolean; formater?: {uniqKey?: string; labelKey?: string}}>) => {
    // The same key must serve the defaults and the answers, or the field would mix two kinds of
    // id. An absent `labelKey` falls back to "label" in `RouteGroup`.
    const {uniqKey = 'id', labelKey} = props.listParams?.formater ?? {}
    return (
      <RouteGroup
        {...props}
        route="pageSelector"
        idKey={uniqKey}
        labelKey={labelKey}
        countsFrom={props.listParams?.multiple ? 1 : Infinity}
        params={({list}) => ({selectedList: list})}
        read={result => byKey(entriesIn(result as Picks), uniqKey)}
      />
    )
  },
)

const styles = StyleSheet.create({named: {paddingHorizontal: 16}})
