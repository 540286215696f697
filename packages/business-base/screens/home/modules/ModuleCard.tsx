import {Item} from '@tamo/common/components/Item'
import type {ComponentProps} from 'react'
import {StyleSheet} from 'react-native'

/** The kit's card without space of its own: the page spaces its modules. */
export const ModuleCard = ({containerStyle, ...item}: ComponentProps<typeof Item>) => (
  <Item {...item} containerStyle={[styles.card, containerStyle]} />
)

const styles = StyleSheet.create({
  card: {marginTop: 0, marginHorizontal: 0, padding: 0, borderRadius: 8, overflow: 'hidden'},
})
