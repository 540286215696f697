import {Popover, type PopoverProps} from '../../blocks/Popover'
import {cs} from '../../styles'

/** An explanation beside its trigger, over the dimmed page. */
export const Tooltip = ({containerStyle, ...popover}: PopoverProps) => (
  <Popover {...popover} containerStyle={[cs.p10, containerStyle]} overlayColor="rgba(0,0,0,0.5)" />
)
