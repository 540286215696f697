import {entriesIn, type GivenList, placesIn} from '@tamo/theme/entries'
import type {StyleProp, ViewStyle} from 'react-native'
import {blueLook, Segments, type ToggleItem, type ToggleLook} from '../TamoToggle/Segments'

type TamoToggleChangeProps = {
  toggleList: GivenList<ToggleItem & {active?: boolean}>
  setToggleListActive: (index: number) => void
  containerStyle?: StyleProp<ViewStyle>
  /** Replaces all default colours, also those that it doesn't name. */
  selfStyle?: ToggleLook
}

/** Draws what the items' flags say, and keeps nothing. */
export function TamoToggleChange({toggleList, setToggleListActive, containerStyle, selfStyle}: TamoToggleChangeProps) {
  return (
    <Segments
      boldActive
      items={entriesIn(toggleList)}
      look={selfStyle ?? blueLook}
      style={containerStyle}
      onPress={index => setToggleListActive(placesIn(toggleList)[index])}
    />
  )
}
