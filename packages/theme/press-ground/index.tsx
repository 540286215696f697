import {Pressable} from 'react-native'
import type {PressGroundProps} from './controls'

/** A pressable that may hold controls of its own, such as a card. */
export const PressGround = ({name: _name, holdsControls: _holdsControls, ...ground}: PressGroundProps) => (
  <Pressable {...ground} />
)
