/*
 * Draws one goods category in the colours that fit its relation to the category chosen in the
 * store. The node comes from the caller, while the choice, the special count and the cart come
 * from `useSelectStore`, each through its own selector, so changes elsewhere in the store do not
 * redraw it. `relationTo` selects the look, and `pickedUnder` gives the number behind the badge or
 * dot.
 */
import {TamoIcon} from '@tamo/common/assets/icons'
import {useSelectStore} from '@tamo/core/stores'
import {colors} from '@tamo/theme/colors'
import {memo, useMemo} from 'react'
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native'
import {type CategoryNode, type ChosenCategory, pickedUnder, relationTo} from './relation'

type NodeTextNewProps = {
  name?: string | null
  /** Shown behind the name whenever it is given, 0 too. */
  itemCount?: number | null
  nodeData: CategoryNode
}

/**
 * The keys are the answers of `relationTo`. The look is read without a fallback, so a new relation
 * needs an entry here.
 */
const looks = {
  head: {background: colors.primary, name: colors.white, count: colors.primary_reduce3},
  near: {background: colors.blueBg2, name: colors.primary, count: colors.primary_reduce2},
  chosen: {background: colors.white, name: colors.primary, count: colors.primary_reduce2},
  other: {background: colors.greyBg, name: colors.black, count: colors.textGrey},
}

/** A goods category beside the goods to pick from: how it stands to the chosen one, and how much of it was picked. */
export const NodeTextNew = memo(function NodeTextNew({name, itemCount, nodeData}: NodeTextNewProps) {
  const chosen: ChosenCategory = useSelectStore(state => state.selectCataLog)
  const catalogId = useSelectStore(state => state.catalogId)
  const specialCount = useSelectStore(state => state.itemCount)
  const cart = useSelectStore(state => state.addList)
  // Counted again only when the node or the cart is another object; a cart changed in place would
  // keep the old number.
  const picked = useMemo(() => pickedUnder(nodeData, cart), [nodeData, cart])
  const narrow = useWindowDimensions().width < 325

  const {id, level, items, opened, comp} = nodeData
  const relation = relationTo(chosen, nodeData)
  const look = looks[relation]
  // Anything but an array counts as no ids. The comparisons with `id` are strict, so '5' would not
  // match 5.
  const chosenIds: unknown[] = Array.isArray(catalogId) ? catalogId : []
  // A chosen child proves that there is something below even if `items` is missing: with milk
  // (parent 1) chosen, dairy (id 1) gets the arrow. A node with `comp` gets none.
  const hasArrow = !comp && relation === 'head' && (chosen.parent_id === id || Boolean(items?.length))
  // The special count is only for a node with a negative id that is among the chosen ids: id -5
  // with 40 gives " (40)". A special count of 0 is left out, while an `itemCount` of 0 is shown.
  // If both are there, both are written.
  const counts = [Number(id) < 0 && chosenIds.includes(id) && specialCount ? specialCount : undefined, itemCount]

  return (
    <View style={[styles.box, narrow && styles.narrow, {backgroundColor: look.background}]}>
      {relation === 'chosen' && <View style={styles.bar} />}
      {comp?.()}
      <Text
        numberOfLines={3}
        style={[styles.name, {color: look.name}, comp && styles.apart, chosenIds[0] === id && styles.bold]}
      >
        {name}
      </Text>
      <Text style={[styles.count, {color: look.count}]}>
        {counts.map(count => (count == null ? '' : ` (${count})`)).join('')}
      </Text>
      {hasArrow && (
        <View style={styles.apart}>
          <TamoIcon name={opened ? 'iconUp' : 'iconDropDown'} size={12} color={colors.white} />
        </View>
      )}
      {picked > 0 &&
        (level === 1 ? (
          <View style={styles.badge}>
            <Text style={styles.picked}>{picked}</Text>
          </View>
        ) : (
          <View style={styles.dot} />
        ))}
    </View>
  )
})

/**
 * The bar has the height of the box, 45, to cover its whole left edge, so the two have to change
 * together.
 */
const styles = StyleSheet.create({
  box: {flexDirection: 'row', alignItems: 'center', width: 100, height: 45, paddingHorizontal: 8},
  narrow: {width: 80},
  bar: {position: 'absolute', left: 0, width: 2, height: 45, backgroundColor: colors.primary},
  name: {flexShrink: 1, fontSize: 11, lineHeight: 14},
  bold: {fontWeight: 'bold'},
  apart: {marginLeft: 4},
  count: {fontSize: 10},
  badge: {
    position: 'absolute',
    top: 2,
    right: 2,
    minWidth: 16,
    alignItems: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: colors.danger,
  },
  picked: {fontSize: 10, lineHeight: 16, color: colors.white},
  dot: {position: 'absolute', top: 15, right: 6, width: 4, height: 4, borderRadius: 2, backgroundColor: colors.danger},
})
