/*
 * Draws a list of rows with columns, from which one item or several can be chosen. The choice on
 * view is the parent's `value`, except between a press and the parent's next render, when it is
 * the pressed one. A press goes through `change`, which records the next choice and then reports
 * it to `onChange`. `Cells` lays out the heading and the rows with the same column settings, so
 * that they line up.
 */
import {useSteps} from '@tamo/tamo/held'
import {baseTheme} from '@tamo/theme/base'
import {CheckPress} from '@tamo/theme/check-press'
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {useState} from 'react'
import {type DimensionValue, type FlexAlignType, ScrollView, StyleSheet, type TextStyle, View} from 'react-native'
import {XIcon} from '../XIcon'
import {afterPress, type ChoiceProps, holds, labelOf} from '../XTagSelect/choice'
import {XText} from '../XText'

/**
 * Each list is read by column position. A missing entry falls back to an equal share of the width,
 * or to centring.
 */
type Columns = {
  colWidth?: (DimensionValue | undefined)[]
  colAlign?: TextStyle['textAlign'][]
  colVerticalAlign?: (FlexAlignType | undefined)[]
}

type XCheckListProps<Choice> = ChoiceProps<Choice> &
  Columns & {
    onChange?: (choice: Choice) => void
    /** The keys of an item that are drawn as its columns. */
    colNames?: GivenList<string>
    header?: GivenList<string>
    /** The rows scroll when they need more. */
    height?: DimensionValue
    /**
     * Rows can't be pressed and carry no tick; a held choice is then told by its text colour
     * alone.
     */
    readonly?: boolean
    hasBorder?: boolean
  }

export function XCheckList<Choice>(props: XCheckListProps<Choice>) {
  const {value, isMultiple, onChange, fieldValue = 'value', height, readonly} = props
  const field = entriesIn(props.field)
  // A column without a key or a heading keeps its place.
  const [colNames, header] = [props.colNames || [], props.header || []]
  // A press holds until the parent draws again, be it with the same value: so it can refuse a choice.
  const [pressed, setPressed] = useState<{choice: Choice; props: unknown}>()
  // React hands over a new `props` object when the parent renders, but keeps the old one when only
  // this state changes. With `value` 1 and a press on 2, the list shows 2; once the parent renders
  // with 1 again, the objects differ and 1 is back.
  const choice = pressed?.props === props ? pressed.choice : value
  // The press is stored with the props it was made under before the parent is told, so a parent
  // that renders in answer brings new props and thereby its own value.
  const [, change] = useSteps(choice, next => {
    setPressed({choice: next as Choice, props})
    onChange?.(next as Choice)
  })
  // The tick is 16 wide and stands 12 from the right edge, so it ends at 28 and fits into the
  // padding of 30. Read-only rows have no tick and need no such room.
  const row = [styles.row, {paddingHorizontal: readonly ? 12 : 30}]
  const chosenColor = isMultiple ? colors.primary : baseTheme.colors.primary[600]

  return (
    <View style={[styles.box, props.hasBorder && styles.border]}>
      {header.length ? (
        <View style={[row, styles.line]}>
          <Cells texts={header} color={colors.font333} columns={props} />
        </View>
      ) : null}
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={[styles.rows, {maxHeight: height}]}>
        {field.map((item, index) => {
          const chosen = holds(choice, item[fieldValue], isMultiple)
          return (
            <CheckPress
              key={index}
              role={isMultiple ? 'checkbox' : 'radio'}
              checked={chosen}
              disabled={readonly}
              style={[row, index < field.length - 1 && styles.line]}
              onPress={() => change(held => afterPress(held, item[fieldValue], isMultiple))}
            >
              <Cells
                texts={colNames.map(name => name && labelOf(item, name))}
                color={chosen ? chosenColor : colors.font999}
                columns={props}
              />
              {chosen && !readonly && <XIcon name="checked" size={16} color={chosenColor} style={styles.mark} />}
            </CheckPress>
          )
        })}
      </ScrollView>
    </View>
  )
}

/**
 * The default width is a share of all columns, not of what the others leave. With three texts and
 * a first width of "50%", the other two take 33.3% each, about 116.7% together, and `flexShrink`
 * brings them back into the row.
 */
function Cells({texts, color, columns}: {texts: NonNullable<GivenList<string>>; color: string; columns: Columns}) {
  return texts.map((text, at) => (
    <XText
      key={at}
      style={{
        color,
        flexShrink: 1,
        width: columns.colWidth?.[at] ?? `${100 / texts.length}%`,
        textAlign: columns.colAlign?.[at] ?? 'center',
        alignSelf: columns.colVerticalAlign?.[at] ?? 'center',
      }}
    >
      {text}
    </XText>
  ))
}

/**
 * `rows` undoes the growth that a `ScrollView` has by default, so a short list ends after its last
 * row.
 */
const styles = StyleSheet.create({
  box: {borderRadius: 5, backgroundColor: colors.white},
  border: {borderWidth: 0.5, borderColor: colors.bgde},
  rows: {flexGrow: 0},
  row: {width: '100%', flexDirection: 'row', justifyContent: 'center', paddingVertical: 6},
  line: {borderBottomWidth: 1, borderBottomColor: colors.bgf4},
  mark: {position: 'absolute', top: 0, right: 12, bottom: 0, justifyContent: 'center'},
})
