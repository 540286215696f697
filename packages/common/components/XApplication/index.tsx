/*
 * Draws a tile that reports its route when pressed, with a sign in the corner when it can be
 * edited. The sign shows a local state that starts from `operation`, turns at once on a press and
 * is then reported to the owner. A change of `operation` from outside overwrites it.
 */
import {colors} from '@tamo/theme/constants'
import {once} from '@tamo/theme/floating'
import {useEffect, useState} from 'react'
import {Image, StyleSheet, TouchableOpacity, View} from 'react-native'
import {XIcon} from '../XIcon'
import {XText} from '../XText'
import {NewTag, pictureOf, type TileProps, tileStyles} from './tile'

/** An application's picture and name. With `onOperation` it has a plus or a minus, to edit a list of applications. */
export function XApplication({
  text,
  image,
  route = '',
  onPress,
  createTime,
  operation = false,
  onOperation,
}: TileProps) {
  const [listed, setListed] = useState(operation)
  // Runs when `operation` changes. An owner that answers a press with the reported value changes
  // nothing more; one that keeps the old value doesn't turn the sign back.
  useEffect(() => setListed(operation), [operation])

  // Reports the new state, not the old: from the minus, `listed` is true, so the owner gets false
  // and the plus appears.
  function flip() {
    setListed(!listed)
    onOperation?.(!listed)
  }

  return (
    <View style={[tileStyles.box, onOperation && tileStyles.edited]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={text ?? undefined}
        style={tileStyles.content}
        onPress={() => onPress?.(route)}
      >
        <NewTag createTime={createTime} />
        <Image source={pictureOf(image)} resizeMode="contain" style={styles.picture} />
        <XText size12 black numberOfLines={1} style={styles.name}>
          {text}
        </XText>
      </TouchableOpacity>
      {onOperation ? (
        <XIcon
          name={listed ? 'remove' : 'plus'}
          color={listed ? colors.danger : colors.primary}
          accessibilityLabel={`${listed ? '移除' : '添加'}${text ?? ''}`}
          hitSlop={6}
          style={styles.operation}
          onPress={listed ? once(flip) : flip}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: {width: 40, height: 35},
  name: {maxWidth: '100%', top: 5},
  // On the tile's own corner: further out it would pass for its neighbour's.
  operation: {position: 'absolute', top: -12, right: -6},
})
