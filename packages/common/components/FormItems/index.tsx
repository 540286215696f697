/*
 * Turns a list of records into form rows, with a title above them, either plain or in a panel. The
 * record's own `mode`, or else the list's, chooses between the vertical row and the one-line row,
 * and `isNew` chooses which one-line row that is. Shared props are set first and the record's are
 * spread over them, so a record can override them. Each finished row passes through
 * `renderScrollable` before it is placed.
 */
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {type ComponentType, Fragment, type ReactElement, type ReactNode} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {FormItem, FormItemNew, type FormItemProps, FormItemVertical, type FormItemVerticalProps} from '../FormItem'
import {Label} from '../FormItem/parts'
import {FormPanel, rowRule} from '../FormPanel'

type RowProps = FormItemProps | FormItemVerticalProps

export type FormFieldRecord = RowProps & {
  /** "vertical" puts the label above the input. */
  mode?: string
  /** What `renderScrollable` is told in the place of the name. */
  sortName?: string
}

type FormItemsProps = {
  data?: GivenList<FormFieldRecord>
  show?: boolean
  /** Of the records that have none. */
  mode?: string
  /** In a panel. */
  isNew?: boolean
  title?: string
  /**
   * Has an effect only outside a panel, like `headerboxStyle`.
   */
  titleRequired?: boolean
  headerboxStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  numberOfLines?: number
  isNewInput?: boolean
  /** Wraps each row, so that its owner can scroll to it. */
  renderScrollable?: (key: string, row: ReactElement) => ReactNode
}

/** Labelled rows, each bound by its name to the form around. */
export function FormItems({
  data: given,
  show = true,
  mode = 'horizon',
  isNew,
  title = '',
  titleRequired,
  headerboxStyle,
  style,
  numberOfLines,
  isNewInput,
  renderScrollable = (_, row) => row,
}: FormItemsProps) {
  if (!show) return null
  const data = entriesIn(given)
  // With only the fourth of four records hidden this is 2, so the third row goes without a line.
  // If all are hidden it is -1, which matches no place.
  const last = data.map(record => !record.hidden).lastIndexOf(true)
  const lineRow = isNew ? FormItemNew : FormItem

  const rows = data.map(({mode: own, sortName, ...record}, place) => {
    // An empty `mode` falls back to the list's, and any word but "vertical" means one line.
    const vertical = (own || mode) === 'vertical'
    const Row = (vertical ? FormItemVertical : lineRow) as ComponentType<RowProps>
    // A record's own `containerStyles` replaces this whole array and isn't merged with it.
    const row = (
      <Row
        containerStyles={[
          place === last ? styles.last : rowRule,
          Row === FormItem && styles.plainRow,
          vertical && isNew && styles.blockInPanel,
        ]}
        numberOfLines={numberOfLines}
        isNewInput={isNewInput}
        {...record}
      />
    )
    // Names may be absent or repeated, so the place makes the key unique. Inserting a record
    // therefore mounts the rows after it anew.
    return <Fragment key={`${record.name} ${place}`}>{renderScrollable(sortName || record.name || '', row)}</Fragment>
  })

  return isNew ? (
    <FormPanel title={title} containerStyle={style}>
      {rows}
    </FormPanel>
  ) : (
    <View style={[styles.plain, style]}>
      <Label text={title} marked={titleRequired} style={styles.title} boxStyle={[styles.titleRow, headerboxStyle]} />
      {rows}
    </View>
  )
}

/**
 * `blockInPanel` evens out the vertical row, which isn't a `FormListItem`: the panel already
 * indents by 14 on the left, and the right needs the 14 that the other rows have.
 */
const styles = StyleSheet.create({
  plain: {marginTop: 5},
  titleRow: {minHeight: 44},
  title: {flex: 1, color: '#333', fontSize: 16, fontWeight: 'bold'},
  plainRow: {minHeight: 50},
  blockInPanel: {paddingLeft: 0, paddingRight: 14},
  last: {borderBottomWidth: 0},
})
