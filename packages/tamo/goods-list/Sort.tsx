/*
 * Draws a horizontal row of sort options and writes the pressed one, with its next direction, into
 * the goods list context. The provider puts that sort into its page requests, so a press here
 * leads to a new first page. Nothing is held here: the lit arrow follows from the sort in the
 * context.
 */
import type {SortOrder} from '@tamo/core/requests'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {normalize} from '@tamo/theme/foundation'
import {type ReactNode, useContext} from 'react'
import {Pressable, ScrollView, StyleSheet, View} from 'react-native'
import {TamoIconfontNew} from '../iconfont'
import {coverStringAndNodeToNode} from '../text'
import {useLocale} from '../theme'
import {GoodsListContext} from './context'

export type SortOption = {property: string; label: string}

type SortProps = {options: GivenList<SortOption>; render?(option: SortOption): ReactNode}

/**
 * Three presses go round: undefined gives ASC, ASC gives DESC, and DESC gives undefined. The sort
 * then still names its property, only without a direction.
 */
const after = (direction: SortOrder['direction']) => (direction ? (direction === 'ASC' ? 'DESC' : undefined) : 'ASC')
const spoken = {ASC: '升序', DESC: '降序'}

export function Sort({options: given, render}: SortProps) {
  const {Theme} = useLocale({})
  const {sort, setSort} = useContext(GoodsListContext)
  const options = entriesIn(given)
  // Has to stay below the hooks, which must run in every draw, also when the options come later.
  if (!options.length) return null
  return (
    <View style={styles.bar}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        {options.map(option => {
          const {property, label} = option
          // An option that isn't the sorted one counts as having no direction. With `money` at
          // DESC, a press on `price` thus gives `price` at ASC, and `money` starts afresh when it
          // is next pressed.
          const direction = sort?.property === property ? sort.direction : undefined
          // Both arrows are the same glyph; the upper one is turned by its style.
          const glyph = (lit: boolean) => ({name: 'sanjiaoxiala', size: 12, color: lit ? Theme.primary6 : '#C9CDD4'})
          return (
            <Pressable
              key={property}
              role="button"
              aria-label={direction ? `${label}，${spoken[direction]}` : label}
              style={styles.option}
              onPress={() => setSort({property, direction: after(direction)})}
            >
              {coverStringAndNodeToNode(render ? render(option) : label, {
                color: direction ? Theme.primary6 : '#4E5969',
              })}
              <View>
                <TamoIconfontNew {...glyph(direction === 'ASC')} style={styles.up} />
                <TamoIconfontNew {...glyph(direction === 'DESC')} style={styles.down} />
              </View>
            </Pressable>
          )
        })}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {paddingHorizontal: normalize(10), backgroundColor: '#fff'},
  option: {flexDirection: 'row', alignItems: 'center', marginRight: normalize(20), paddingVertical: normalize(5)},
  up: {transform: [{rotate: '180deg'}]},
  down: {marginTop: -normalize(6), marginLeft: normalize(0.5)},
})
