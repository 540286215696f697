import {IconArrowRightNew} from '@tamo/common/assets/icons'
import {Pressable, type StyleProp, type ViewStyle} from 'react-native'

type CardArrowProps = {color: string; onPress?: () => void; style?: StyleProp<ViewStyle>}

/** A miss would press the line or the card, which may do something else. The next line is close. */
const reach = {top: 2, bottom: 2, left: 10, right: 14}

export const CardArrow = ({color, onPress, style}: CardArrowProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="查看"
    hitSlop={reach}
    onPress={() => onPress?.()}
    style={style}
  >
    <IconArrowRightNew size={14} color={color} />
  </Pressable>
)
