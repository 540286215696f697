/*
 * Lets rows be ticked before anything goes back. The picks object holds the choice, and its
 * methods give the next picks, which pick puts in place of the old. The footer is a counted bar
 * with a tick for all, or a plain button, and both end in confirm.
 */
import {CountedBar} from '@tamo/common/blocks/CountedBar'
import {CheckMark} from '@tamo/common/components/CheckBox'
import {XButton} from '@tamo/common/components/XButton'
import type {SelectRouteParams} from '@tamo/core/selection'
import {useSteps} from '@tamo/tamo/held'
import {CheckPress} from '@tamo/theme/check-press'
import {colors} from '@tamo/theme/constants'
import {showToast} from '@tamo/theme/floating'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ListPage, rowStyles} from './ListPage'
import type {Row} from './listModel'
import type {Leave, Ticked} from './types'
import {useRows} from './useRows'

type TickListProps = {selection: Ticked; params: SelectRouteParams; leave: Leave}

/** Rows are ticked, and "确定" hands the picks back. */
export function TickList({selection, params, leave}: TickListProps) {
  const {Row: Content, counter, required, alongside, isSample} = selection
  const list = useRows(selection, params)
  const {rows} = list
  const [picks, setPicks] = useState(selection.picks)
  // latest is ahead of the drawn picks, so confirm also counts a tap made just before it.
  const [latest, pick] = useSteps(picks, setPicks)
  const [met, setMet] = useState<Row[]>()
  // Sets state during the render, so that picks have met new rows before the ticks are painted.
  // setMet ends the repetition, which is why rows must stay the same array between renders: a new
  // one each time would loop.
  if (rows !== met) {
    setMet(rows)
    setPicks(picks.meet?.(rows) ?? picks)
  }

  function confirm() {
    const picks = latest.current
    // No picks are refused only where required holds a text. A sample closes without an answer;
    // otherwise a field in picks.result() wins over one of the same name in alongside.
    if (required && !picks.count) showToast(required, {position: isSample ? 'top' : 'center'})
    else leave(() => (isSample ? undefined : {...alongside, ...picks.result()}))
  }

  const footer = counter ? (
    <CountedBar
      all={picks.isAll(rows)}
      // Over a list that isn't there it would drop all picks.
      onAll={() => rows.length && pick(now => now.tapAll(rows))}
      count={counter(picks.count)}
      onConfirm={confirm}
    />
  ) : (
    <View style={styles.footer}>
      <XButton title="确定" rounded margin={0} backgroundColor={colors.primary} onPress={confirm} />
    </View>
  )

  return (
    <ListPage
      selection={selection}
      list={list}
      picks={picks}
      footer={footer}
      row={row => {
        // Without a Row component an empty line holds the place and can't be ticked.
        if (!Content) return <View style={rowStyles.row} />
        const checked = picks.has(row)
        return (
          <CheckPress checked={checked} style={rowStyles.row} onPress={() => pick(now => now.tap(row))}>
            <CheckMark checked={checked} />
            <Content row={row} checked={checked} />
          </CheckPress>
        )
      }}
    />
  )
}

const styles = StyleSheet.create({footer: {paddingHorizontal: 15, paddingVertical: 8, backgroundColor: '#fff'}})
