/*
 * Draws a pressable header above its children and asks the parent, through `onToggle`, to flip
 * `isExpanded`; it keeps no expanded state of its own.
 */
import {coverWords} from '@tamo/tamo/text'
import {type ReactNode, useEffect, useRef} from 'react'
import {LayoutAnimation, Pressable, View} from 'react-native'

type XCollapseProps = {
  isExpanded?: boolean
  onToggle?: (expanded: boolean) => void
  header?: ReactNode
  /** Always drawn: the caller passes what belongs to each state. */
  children?: ReactNode
}

export function XCollapse({isExpanded, onToggle, header, children}: XCollapseProps) {
  const frame = useRef(0)
  // A frame still waiting at unmount is cancelled, so `onToggle` isn't called for a component that
  // is gone.
  useEffect(() => () => cancelAnimationFrame(frame.current), [])

  function toggle() {
    // `configureNext` applies to the next layout change, so it has to come before the parent is
    // told.
    frame.current = requestAnimationFrame(() => {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
      onToggle?.(!isExpanded)
    })
  }

  return (
    <View>
      <Pressable accessibilityRole="button" aria-expanded={Boolean(isExpanded)} onPress={toggle}>
        {coverWords(header)}
      </Pressable>
      {coverWords(children)}
    </View>
  )
}
