import {colors, fonts} from '@tamo/theme/constants'
import {Col, Grid} from '@tamo/theme/grid'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewProps, type ViewStyle} from 'react-native'
import {Tag} from '../../components/Tag'

type FilterFrameProps = ViewProps & {
  title?: string
  /** Draws the red mark. */
  marked?: boolean
  titleStyle?: StyleProp<TextStyle>
  titleContainerStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** One filter of a drop-down panel: its title above whatever it offers. */
export function FilterFrame({
  title,
  marked,
  titleStyle,
  titleContainerStyle,
  style,
  children,
  ...view
}: FilterFrameProps) {
  return (
    <View role="group" aria-label={title} {...view} style={[styles.section, style]}>
      {title ? (
        <View style={[styles.heading, titleContainerStyle]}>
          {marked ? (
            <Text aria-hidden style={styles.mark}>
              *
            </Text>
          ) : null}
          <Text style={[styles.title, titleStyle]}>{title}</Text>
        </View>
      ) : null}
      {children}
    </View>
  )
}

/** A filter whose tags stand in three columns. */
export function FilterSection({title, children}: {title?: string; children: ReactNode}) {
  return (
    <FilterFrame title={title}>
      <Grid gap={8} style={styles.grid}>
        {children}
      </Grid>
    </FilterFrame>
  )
}

/** Tags as wide as their texts, which go on in the next line. */
export const TagRow = ({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) => (
  <View style={[styles.row, style]}>{children}</View>
)

/** "全选" can pick thousands: a tag for each would stall the panel, and bury what follows them. */
export const MOST_TAGS = 50

/** Stands after the last tag where there are more picks than tags. */
export const PickCount = ({count}: {count: number}) =>
  count > MOST_TAGS ? <Text style={styles.count}>{`等 ${count} 项`}</Text> : null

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

const styles = StyleSheet.create({
  section: {marginTop: 14},
  heading: {marginBottom: 3},
  mark: {position: 'absolute', left: -6, color: colors.danger, fontSize: 12, fontWeight: '600'},
  grid: {marginTop: 5},
  row: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 5},
  tag: {marginTop: 0},
  count: {alignSelf: 'flex-end', padding: 8, color: colors.textGrey, fontSize: fonts.size13},
  title: {color: colors.font333, fontSize: fonts.size14, fontWeight: '600'},
})
