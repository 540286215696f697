import {SelectionTree} from '@tamo/common/blocks/SelectionTree'
import {PageBody} from '@tamo/common/components/PageBody'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {SafeBottom} from '@tamo/common/components/SafeBottom'
import {XLoading} from '@tamo/common/components/XLoading'
import {type Page, returnTo} from '@tamo/core/navigation'
import type {Load} from '@tamo/core/requests'
import type {Organization} from '@tamo/core/requests/endpoints'
import type {TreeValue} from '@tamo/core/trees'
import {recordsIn} from '@tamo/core/utilities'
import {TamoButton} from '@tamo/tamo/button'
import {useSteps} from '@tamo/tamo/held'
import {colors} from '@tamo/theme/constants'
import {useMemo, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {type Choice, choiceAfter, firstChoice, idsOf, isFlat, optionsOf} from './rules'

export type TreePageParams = {
  title?: string
  /** In the place of the header's way back. */
  onBack?: () => void
  onSelect?(nodes: Organization[]): void
  /** A form's field that was cleared holds the empty text. */
  selectedList?: Organization[] | '' | null
  /** Parents and children are ticked together. Otherwise each on its own, and all on one level. */
  mutex?: boolean
}

type TreePageProps = TreePageParams & {
  page: Page
  load: Load<Organization[]>
  empty: string
  /** The id of one that can't be ticked, unless parents and children go together. */
  barred?: TreeValue | null
}

export function TreePage({title, onBack, onSelect, selectedList, mutex, page, load, empty, barred}: TreePageProps) {
  const cameAlong = useMemo(() => recordsIn(selectedList || []), [selectedList])
  const linked = Boolean(mutex)
  const loaded = load.data

  const [changed, setChanged] = useState<Choice>()
  const choice = changed ?? firstChoice(cameAlong, Boolean(loaded))
  const [latest, choose] = useSteps(choice, setChanged)
  const [locked, level] = [!linked && Boolean(choice.only), linked ? undefined : choice.only?.level]
  const options = useMemo(
    () => optionsOf(loaded ?? cameAlong, linked, locked ? {level} : undefined, barred),
    [loaded, cameAlong, linked, locked, level, barred],
  )

  function finish() {
    // A second tap can come while the screen leaves.
    if (!page.navigation.isFocused()) return
    onSelect?.(latest.current.ticked)
    returnTo(page)
  }

  return (
    <PageWrapper title={title} onBack={onBack && (() => onBack())}>
      <View style={styles.body}>
        <PageBody load={{...load, data: options}} empty={empty}>
          {() => (
            <SelectionTree
              options={options}
              value={idsOf(choice)}
              mode={linked ? 'linked' : 'independent'}
              onPress={after => choose(choice => choiceAfter(choice, after(idsOf(choice)), linked, isFlat(loaded)))}
            />
          )}
        </PageBody>
        {/* Those that came along would pass for the whole list. They can be ticked meanwhile. */}
        <View style={styles.waiting}>
          <XLoading loading={load.loading && options.length > 0} />
        </View>
      </View>
      <View style={styles.bar}>
        <TamoButton style={styles.button} onPress={() => choose({ticked: []})}>
          重置
        </TamoButton>
        <TamoButton type="primary" style={styles.button} onPress={finish}>
          确定
        </TamoButton>
      </View>
      <SafeBottom />
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  body: {flex: 1, backgroundColor: colors.white},
  waiting: {position: 'absolute', width: '100%', height: '100%', pointerEvents: 'none'},
  bar: {
    flexDirection: 'row',
    gap: 16,
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: '#E5E6EA',
    backgroundColor: colors.white,
  },
  button: {flex: 1, borderRadius: 6},
})
