import {normalize} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {Pressable, StyleSheet} from 'react-native'
import {coverStringAndNodeToNode, partsIn} from '../text'

type SelectTriggerProps = {
  names: string[]
  placeholder: string
  color?: string
  disabled?: boolean
  onPress: () => void
  /** In the place of the names. */
  children?: ReactNode
}

/** More than fit on a line of any screen; thousands would only take time to lay out. */
const mostNames = 100

export function SelectTrigger({
  names,
  placeholder,
  color = '#1F2126',
  disabled,
  onPress,
  children,
}: SelectTriggerProps) {
  const text = names.filter(Boolean).slice(0, mostNames).join('、') || placeholder
  return (
    <Pressable role="button" disabled={disabled} onPress={onPress} hitSlop={8} style={styles.trigger}>
      {coverStringAndNodeToNode(partsIn(children).some(Boolean) ? children : text, [styles.text, {color}], 1)}
    </Pressable>
  )
}

const styles = StyleSheet.create({trigger: {flexShrink: 1}, text: {fontSize: normalize(15)}})
