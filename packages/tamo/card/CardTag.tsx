import {colors, normalize} from '@tamo/theme/foundation'
import {StyleSheet, Text, View} from 'react-native'

export type CardTagProps = {type?: 'success' | 'error' | 'warn' | (string & {}); text?: string | null}

const looks: Record<string, {backgroundColor: string; color: string}> = {
  success: {backgroundColor: colors.greenBg, color: colors.success},
  error: {backgroundColor: colors.dangerbg, color: colors.danger},
  warn: {backgroundColor: colors.orgBg, color: colors.warning},
}

/** Lies over the top right corner of its card. */
export function CardTag({type = 'success', text}: CardTagProps) {
  const {backgroundColor, color} = looks[type] ?? looks.error
  return (
    <View style={[styles.tag, {backgroundColor}]}>
      <Text style={[styles.text, {color}]} numberOfLines={1}>
        {text}
      </Text>
    </View>
  )
}

const letter = 14
const padding = normalize(8)
const widest = '45%'

/** Keeps a title from running under the tag. No letter is wider than its size. */
export const RoomForTag = ({text}: CardTagProps) => (
  <View style={{width: String(text ?? '').length * letter + 2 * padding, maxWidth: widest}} />
)

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 2,
    right: 2,
    maxWidth: widest,
    paddingHorizontal: padding,
    paddingVertical: normalize(4),
    borderTopRightRadius: normalize(8),
    borderBottomLeftRadius: normalize(8),
  },
  text: {fontSize: letter, fontWeight: '600'},
})
