/*
 * Lays out one filter: a titled group holds a grid, and FilterTag supplies a cell for that grid.
 * Which tags are active is the caller's state; a press is only passed on.
 */
import {colors, fonts} from '@tamo/theme/constants'
import {Col, Grid} from '@tamo/theme/grid'
import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Tag} from '../Tag'

/** One filter of a drop-down panel: its title above its tags. */
export function FilterSection({title, children}: {title?: string; children: ReactNode}) {
  return (
    <View role="group" aria-label={title} style={styles.section}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <Grid gap={8}>{children}</Grid>
    </View>
  )
}

type FilterTagProps = {label: string; active?: boolean; onPress: () => void}

export function FilterTag({label, active, onPress}: FilterTagProps) {
  return (
    <Col span={8}>
      <Tag active={active} buttonSize="small" containerStyle={styles.tag} onPress={onPress}>
        {label}
      </Tag>
    </Col>
  )
}

/**
 * With no top margin on the tags, their spacing is left to the grid's gap of 8.
 */
const styles = StyleSheet.create({
  section: {marginTop: 14, gap: 8},
  tag: {marginTop: 0},
  title: {color: colors.font333, fontSize: fonts.size14, fontWeight: '600'},
})
