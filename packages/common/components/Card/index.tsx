/*
 * Turns the entries of `content` into lines under a head with the title and, if given, the state.
 * `CardFrame` gets the remaining props and owns the press and the check box, so only the column
 * beside that box is laid out here. The title goes two ways: the head draws it, and the frame
 * names the press and the box by it.
 */
import {entriesIn} from '@tamo/theme/entries'
import {StyleSheet, Text, View} from 'react-native'
import {commonStyles} from '../../styles'
import {XIcon} from '../XIcon'
import {CardFrame, type ListCardProps} from './CardFrame'
import {CardInfo} from './CardInfo'
import {CardState, type CardStateProps} from './CardState'

type CardProps = ListCardProps & {
  state?: CardStateProps
  /** Rounded, with more room; wins over `containerStyle`. */
  newStyle?: boolean
}

/** A document in a list: its title, its state and lines of information. */
export function Card({state, content, oldTime, containerStyle, contentStyle, newStyle, ...frame}: CardProps) {
  // The order of the styles matters: `besideCheck` must follow `rounded`, because it sets the left
  // corners back from 12 to 0 where the check box column carries the rounding.
  return (
    <CardFrame {...frame} checkStyle={[styles.check, newStyle && styles.roundedCheck]}>
      <View
        style={[styles.main, containerStyle, newStyle && [styles.rounded, frame.showChecked && styles.besideCheck]]}
      >
        <View style={styles.head}>
          <CardTitle title={frame.title} />
          {state ? <CardState {...state} /> : null}
        </View>
        <View style={contentStyle}>
          {entriesIn(content).map((line, place) => (
            <CardInfo key={place} {...line} oldTime={oldTime} />
          ))}
        </View>
      </View>
    </CardFrame>
  )
}
Card.displayName = 'Card'
// `CardTitle` can be attached above its definition because function declarations are hoisted.
Card.Info = CardInfo
Card.Title = CardTitle
Card.State = CardState

function CardTitle({title}: Pick<CardProps, 'title'>) {
  return (
    <View style={styles.title}>
      <XIcon name="tag" />
      <Text style={[commonStyles.fidTitle, styles.titleText]} numberOfLines={1}>
        {title}
      </Text>
    </View>
  )
}

/**
 * Both `title` and `titleText` shrink, so a long title is cut before it pushes the state out of
 * the head.
 */
const styles = StyleSheet.create({
  check: {paddingLeft: 5},
  main: {flex: 1, paddingLeft: 10, paddingTop: 5, paddingBottom: 5, backgroundColor: '#FFFFFF'},
  rounded: {paddingTop: 12, paddingBottom: 14, marginBottom: 8, borderRadius: 12},
  // With a check box, its column and the main one make one rounded card.
  roundedCheck: {marginBottom: 8, borderTopLeftRadius: 12, borderBottomLeftRadius: 12},
  besideCheck: {borderTopLeftRadius: 0, borderBottomLeftRadius: 0},
  head: {height: 23, paddingTop: 3, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {flexShrink: 1, flexDirection: 'row', alignItems: 'center'},
  titleText: {flexShrink: 1},
})
