/*
 * Joins a pressable trigger to a `DropdownPopup` that opens beside it. A press on the trigger
 * opens the panel at the box held by `useAnchored`, and a press on the shade or the overlay closes
 * it before the caller's own handler runs. Both render functions receive `setVisible`, so that
 * what they draw can open or close the panel as well.
 */
import {useAnchored} from '@tamo/theme/anchored'
import {normalize} from '@tamo/theme/foundation'
import {type ReactNode, type Ref, useImperativeHandle} from 'react'
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {coverStringAndNodeToNode, coverWords} from '../text'
import {type DropdownAnchor, DropdownPopup, type DropdownPopupProps} from './DropdownPopup'

type SetVisible = (visible: boolean) => void

type TamoBaseDropdownListProps = Partial<Omit<DropdownPopupProps, 'children'>> & {
  /** What the trigger shows. */
  renderText?: ReactNode | ((visible: boolean, setVisible: SetVisible) => ReactNode)
  /** What the panel shows; also called while it is closed. */
  popupRender?: (visible: boolean, anchor: DropdownAnchor, setVisible: SetVisible) => ReactNode
  /** The panel starts so much below the trigger. */
  buttonPadding?: number
  /** Of the trigger. */
  style?: StyleProp<ViewStyle>
  /** Without effect. */
  horizontal?: boolean
  /** `show` opens the panel where the trigger stood when it was last pressed. */
  ref?: Ref<{show(): void; hide(): void}>
}

/**
 * The two press handlers are taken out of `popup`, which is spread last below: left in it, they
 * would replace the wrappers that close the panel. Whatever else it holds, such as `targetPageY`,
 * wins over the value found here.
 */
export function TamoBaseDropdownList({
  renderText,
  popupRender,
  buttonPadding = 0,
  contentStyle = styles.content,
  onPressShade,
  onPressOverlay,
  style,
  horizontal: _horizontal,
  ref,
  ...popup
}: TamoBaseDropdownListProps) {
  const {trigger, anchor: box, visible, setVisible, open} = useAnchored()
  useImperativeHandle(ref, () => ({show: () => setVisible(true), hide: () => setVisible(false)}), [setVisible])
  // A trigger at 100 that is 40 high, with a padding of 8, gives 100 and 48, so the panel starts
  // at 148. Opening upwards, it ends at 100 and the padding plays no part. Without a box both are
  // 0.
  const anchor = {targetPageY: box?.y || 0, targetHeight: (box && box.height + buttonPadding) || 0}

  return (
    <>
      <Pressable ref={trigger} role="button" aria-expanded={visible} onPress={open} style={[triggerBox, style]}>
        {coverStringAndNodeToNode(typeof renderText === 'function' ? renderText(visible, setVisible) : renderText)}
      </Pressable>
      <DropdownPopup
        visible={visible}
        onPressShade={event => {
          setVisible(false)
          onPressShade?.(event)
        }}
        onPressOverlay={() => {
          setVisible(false)
          onPressOverlay?.()
        }}
        contentStyle={contentStyle}
        {...anchor}
        {...popup}
      >
        {coverWords(popupRender?.(visible, anchor, setVisible))}
      </DropdownPopup>
    </>
  )
}

export const triggerBox: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  // Whole, like that of a `TamoButton`.
  height: Math.round(normalize(40)),
  maxWidth: '100%',
}

/**
 * Only the lower corners are rounded here. `DropdownPopup` moves the rounding to the upper ones
 * when the panel opens upwards.
 */
const styles = StyleSheet.create({
  content: {paddingVertical: 10, borderBottomLeftRadius: 4, borderBottomRightRadius: 4},
})
