import {IconArrowRightNew} from '@tamo/common/assets/icons'
import {Pressable, type StyleProp, type ViewStyle} from 'react-native'

type CardArrowProps = {color: string; onPress?: () => void; style?: StyleProp<ViewStyle>}

export const CardArrow = ({color, onPress, style}: CardArrowProps) => (
  <Pressable accessibilityRole="button" accessibilityLabel="查看" onPress={() => onPress?.()} style={style}>
    <IconArrowRightNew size={14} color={color} />
  </Pressable>
)
