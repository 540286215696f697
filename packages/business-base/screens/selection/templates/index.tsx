/*
 * Lists the saved filter templates, hands the one that is pressed to `onSelect` and leaves. What
 * is shown as chosen is the held template or, as long as none is held, the default of the loaded
 * list. After a deletion or a change of the default the rows report back and the list is loaded
 * again, while deleted ones are filtered out here at once. The page also remembers which row is
 * swiped open.
 */
import {PageBody} from '@tamo/common/components/PageBody'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {SafeBottom} from '@tamo/common/components/SafeBottom'
import {returnTo, type ScreenProps} from '@tamo/core/navigation'
import {countedPage, type RequestOptions, reloadLists, useLoad} from '@tamo/core/requests'
import {type QueryTemplate, queryTemplateApi} from '@tamo/core/requests/endpoints'
import {TOKEN} from '@tamo/theme/foundation'
import {useState} from 'react'
import {FlatList, StyleSheet} from 'react-native'
import {TemplateRow} from './TemplateRow'

export type FilterTemplateParams = {
  type?: string
  /** The one chosen so far. */
  selected?: Partial<QueryTemplate> | null
  onSelect?(template: QueryTemplate): void
  /** Its page may go by the template that is gone. */
  onDelete?(template: QueryTemplate): void
}

/**
 * Ids are compared as text throughout, so it doesn't matter whether a caller gives a number or a
 * text.
 */
const keyOf = ({id}: Partial<QueryTemplate>) => String(id)

/**
 * Null or undefined in the place of the list counts as no templates.
 */
const findTemplates = async (body: {type: string}, options?: RequestOptions) =>
  countedPage((await queryTemplateApi.getFlagList.data(body, options)) ?? [], 0).rows

export function FilterTempate({route, navigation}: ScreenProps<'filterTemplatePage'>) {
  const {type, selected, onSelect, onDelete} = route.params ?? {}
  const load = useLoad(findTemplates, {type: type || 'FLAG'})
  // They are gone even when the next load is late or fails.
  const [deleted, setDeleted] = useState<string[]>([])
  // Stays undefined until a pick if the caller names none, so that the chosen mark follows the
  // default when that changes.
  const [held, setHeld] = useState(selected?.id ? keyOf(selected) : undefined)
  const [swiped, setSwiped] = useState<string>()

  const templates = load.data?.filter(template => !deleted.includes(keyOf(template)))
  // If several are marked as default the last one counts, so only one star is filled.
  const defaultKey = templates
    ?.filter(({acquiesce}) => acquiesce)
    .map(keyOf)
    .at(-1)
  // Set while rendering, so React renders again at once. It can't go round in circles:
  // `defaultKey` comes from a list without the deleted ones, so the new `held` no longer meets the
  // condition. Without a default nothing is shown as chosen.
  if (held && defaultKey && deleted.includes(held)) setHeld(defaultKey)

  function reload() {
    load.again()
    reloadLists()
  }

  function pick({id, name, acquiesce}: QueryTemplate) {
    // With a row swiped open, a press only closes it and chooses nothing.
    if (swiped) return setSwiped(undefined)
    // A second tap can come while the screen leaves.
    if (!navigation.isFocused()) return
    setHeld(keyOf({id}))
    // Called before the page leaves, with these three fields only.
    onSelect?.({id, name, acquiesce})
    returnTo({navigation, route})
  }

  return (
    <PageWrapper title="筛选模板">
      <PageBody load={{...load, data: templates}} empty="暂无筛选模板">
        {rows => (
          <FlatList
            data={rows}
            keyExtractor={keyOf}
            initialNumToRender={3}
            maxToRenderPerBatch={5}
            updateCellsBatchingPeriod={109}
            windowSize={2}
            contentContainerStyle={styles.list}
            onScrollBeginDrag={() => setSwiped(undefined)}
            renderItem={({item, index}) => {
              const key = keyOf(item)
              return (
                <TemplateRow
                  template={item}
                  chosen={key === (held ?? defaultKey)}
                  isDefault={key === defaultKey}
                  first={index === 0}
                  last={index === rows.length - 1}
                  open={key === swiped}
                  onOpenChange={open => setSwiped(open ? key : undefined)}
                  onPress={() => pick(item)}
                  onMadeDefault={reload}
                  onDeleted={() => {
                    // Added to the latest keys, not to those of this render, so that two deletions
                    // in quick succession both count.
                    setDeleted(keys => [...keys, key])
                    onDelete?.(item)
                    reload()
                  }}
                />
              )
            }}
          />
        )}
      </PageBody>
      <SafeBottom />
    </PageWrapper>
  )
}

const styles = StyleSheet.create({list: {padding: TOKEN.space_3}})
