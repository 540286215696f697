/*
 * Draws a help icon whose press either explains a feature in an alert or opens a page about it, as
 * `showProps.type` says. A parent can start the same action through `ref`, without a press on the
 * icon. Only the "tips" way touches the red dot store.
 */
import {IconHelp, type IconProps} from '@tamo/common/assets/icons'
import {navigationRef} from '@tamo/core/navigation'
import {type Ref, useImperativeHandle} from 'react'
import {Pressable} from 'react-native'
import {confirm} from '../confirm'
import {redDotStore} from '../TamoRed'

export type HintShowProps = {
  /** "tips" explains the feature in an alert and takes its red dot away, "feature" opens the page that explains it. */
  type: 'tips' | 'feature'
  /** The feature whose dot goes. */
  key?: string
  desc?: string
}

type FeatureHintIconProps = IconProps & {
  showProps: HintShowProps
  url?: string | null
  title?: string
  ref?: Ref<{onClick: () => void}>
}

/**
 * Reads the store at the moment of the press, without subscribing to it. A key that isn't listed,
 * or a dot already clicked, changes nothing.
 */
function markSeen(key?: string) {
  const {redList, changeItem} = redDotStore.getState()
  const place = redList.findIndex(item => item.key === key)
  if (place >= 0 && !redList[place].isClick) changeItem(place, true)
}

export function FeatureHintIcon({
  showProps,
  url,
  title,
  color = '#fff',
  size = 20,
  ref,
  ...icon
}: FeatureHintIconProps) {
  const onClick = () => {
    if (showProps.type === 'tips') {
      markSeen(showProps.key)
      confirm({look: 'business', title: '提示', text: showProps.desc, confirmText: '确定', hideCancel: true})
    } else if (showProps.type === 'feature') {
      // Before the navigator is mounted `current` is null, and the press has no effect.
      navigationRef.current?.navigate('TamoNewPage', {url: url ?? undefined, title})
    }
  }
  // Without a dependency list the handle is renewed after each render, so a parent calls the
  // `onClick` that sees the current props.
  useImperativeHandle(ref, () => ({onClick}))

  return (
    <Pressable onPress={onClick} accessibilityRole="button" accessibilityLabel="功能说明">
      <IconHelp {...icon} color={color} size={size} />
    </Pressable>
  )
}
