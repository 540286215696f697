/*
 * Shows the way down to the open department as a row of links that scrolls sideways. Each step but
 * the last reports its id through `onGoTo`; the last is where one stands, and is plain text.
 */
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {Fragment, useRef} from 'react'
import {Pressable, ScrollView, StyleSheet} from 'react-native'
import {TamoText} from '../text'
import {Arrow} from './DepartmentRow'
import {type DepartmentRecord, nameOf} from './records'

/**
 * Outermost first and never empty, since the last entry is read without a check.
 */
type PathBarProps = {way: DepartmentRecord[]; onGoTo: (id: number) => void}

/**
 * Id 0 means "no department opened", so no real department may carry it.
 */
export const topEntry: DepartmentRecord = {id: 0, name: 'Castrel集团'}

/** The way from the top to the department whose children are shown. */
export function PathBar({way, onGoTo}: PathBarProps) {
  // Used to scroll to the end whenever the content changes its width, so that a long way shows its
  // last step.
  const bar = useRef<ScrollView>(null)
  // For a way of [A, B] the links are the top entry and A, followed by B as text.
  return (
    <ScrollView
      ref={bar}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={() => bar.current?.scrollToEnd({animated: false})}
      style={styles.bar}
      contentContainerStyle={styles.content}
    >
      {[topEntry, ...way.slice(0, -1)].map(step => (
        <Fragment key={step.id}>
          <Pressable role="link" onPress={() => onGoTo(step.id)} style={styles.step}>
            <TamoText primary_10 font_size_4>
              {nameOf(step)}
            </TamoText>
          </Pressable>
          <Arrow />
        </Fragment>
      ))}
      <TamoText font_size_4>{nameOf(way[way.length - 1])}</TamoText>
    </ScrollView>
  )
}

/**
 * A ScrollView grows and shrinks by default; both are switched off to keep the bar at its height
 * above the list.
 */
const styles = StyleSheet.create({
  bar: {
    flexGrow: 0,
    flexShrink: 0,
    height: normalize(44),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'rgba(31, 33, 38, 0.1)',
  },
  content: {alignItems: 'center', gap: TOKEN.space_1, paddingHorizontal: normalize(16)},
  step: {alignSelf: 'stretch', justifyContent: 'center'},
})
