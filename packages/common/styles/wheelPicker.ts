/*
 * Collects plain objects and texts rather than a style sheet, running from the outer frames
 * through the head and the columns down to the rows and the focus box.
 */
import type {TextStyle, ViewStyle} from 'react-native'

// What the three-dimensional wheel picker looks like where its user says nothing.

export const ContainerFrame_Style: ViewStyle = {flexGrow: 0, flexShrink: 0}
/**
 * Where the parent stacks its children vertically, 200 is a starting height that may grow or
 * shrink with the room there.
 */
export const ContainerOuter_Style: ViewStyle = {flexGrow: 1, flexShrink: 1, height: 200}
export const defaultContainerStyle: ViewStyle = {backgroundColor: '#232831'}

/**
 * The head has no lower border, as `borderBottomWidth` overrides `borderWidth` on that side.
 */
export const defaultHeadStyle: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  paddingVertical: 12,
  paddingHorizontal: 5,
  borderWidth: 1,
  borderBottomWidth: 0,
  borderColor: '#000',
  borderTopLeftRadius: 16,
  borderTopRightRadius: 16,
  backgroundColor: '#16191f',
}
export const defaultCloseText = 'Close'
export const defaultCloseTextStyle: TextStyle = {paddingHorizontal: 5, color: '#aaa', fontSize: 18}
export const defaultConfirmText = 'Confirm'
export const defaultConfirmTextStyle: TextStyle = {paddingHorizontal: 5, color: '#00de1d', fontSize: 18}

/**
 * Columns share the spare width equally, but start from the width of their content, so they
 * needn't end up equally wide.
 */
export const defaultColumnStyle: ViewStyle = {flexGrow: 1, flexShrink: 1}
export const Fixed_Column_Style: ViewStyle = {
  position: 'relative',
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  margin: 0,
  paddingTop: 0,
  paddingBottom: 0,
}
export const ItemsBox_Style: ViewStyle = {width: '100%', alignItems: 'center', justifyContent: 'center'}
/**
 * The four zero offsets stretch it over its whole parent, whose size it therefore doesn't
 * influence.
 */
export const ScrollView_Style: ViewStyle = {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0}

/** Its height is the height of a row of the wheel. */
export const defaultItemStyle = {
  height: 32,
  width: '100%',
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
} satisfies ViewStyle
export const defaultItemTextStyle: TextStyle = {color: '#f6fdb7', fontSize: 15, textAlign: 'center'}
export const defaultSplitColor = '#181818'
/**
 * The last two digits are the opacity: hexadecimal 55 is 85, and 85 of 255 is one third.
 */
export const defaultFocusBoxBorderColor = '#0088dd55'
