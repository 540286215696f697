import {whichPhone} from '@tamo/phone/device'
import {coverWords} from '@tamo/tamo/text'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {type ReactNode, useEffect, useState} from 'react'
import {Pressable, ScrollView, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {SheetHeader} from '../../blocks/SheetHeader'
import {BottomUp, type BottomUpType} from '../BottomUp'
import {sheetHeight} from '../BottomUp/height'
import {SafeBottom} from '../SafeBottom'
import {ActionSheetContent, type ActionSheetItem, type GivenItem} from './ActionSheetContent'
import {percentOfRows} from './height'

export {SafeBottom} from '../SafeBottom'
export {ActionSheetContent, type ActionSheetItem} from './ActionSheetContent'

type ActionSheetProps<Item> = {
  /** What opens the sheet on a press. */
  children?: ReactNode
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  /** Each change of it opens or closes the sheet. */
  open?: boolean
  /** Called whichever way the sheet closes. */
  onClose?: () => void
  lists?: GivenList<Item | GivenItem>
  onChange?: (item: Item & ActionSheetItem) => void
  title?: string | null
  confirmText?: string
  hiddenHeader?: boolean
  showCancel?: boolean
  /** Keeps clear of the phone's bottom edge; the sheet is then as high as its rows, whatever `percent` says. */
  showSafeBottom?: boolean
  /** Height as a share of the window's; without it the sheet is as high as its rows. */
  percent?: number
  type?: BottomUpType
  containerStyle?: StyleProp<ViewStyle>
  itemStyle?: StyleProp<ViewStyle>
}

/** A list of options behind its own trigger. */
export function ActionSheet<Item extends GivenItem>({
  children,
  disabled = false,
  style,
  open,
  onClose,
  lists: given,
  onChange,
  title,
  confirmText,
  hiddenHeader = false,
  showCancel = false,
  showSafeBottom = false,
  percent = 0,
  type = 'modal',
  containerStyle,
  itemStyle,
}: ActionSheetProps<Item>) {
  const lists = entriesIn(given as GivenList<Item & ActionSheetItem>)
  const [shown, setShown] = useState(false)
  const {height} = useWindowDimensions()
  const {bottom} = useSafeAreaInsets()
  // On Android every sheet stands above the navigation keys.
  const hasGround = showSafeBottom && whichPhone() === 'ios'

  useEffect(() => {
    if (open !== undefined) setShown(open)
  }, [open])

  const close = () => {
    setShown(false)
    onClose?.()
  }
  const choose = (item: Item & ActionSheetItem) => {
    onChange?.(item)
    close()
  }

  const share = showSafeBottom ? percentOfRows(lists.length, hiddenHeader, hasGround ? bottom : 0, height) : percent
  // Larger paddings or a taller header than usual must not cut off the last row.
  const growing: ViewStyle = {height: 'auto', minHeight: sheetHeight(height, share), maxHeight: sheetHeight(height, 1)}
  const fitsRows = showSafeBottom || !percent

  return (
    <>
      <Pressable accessibilityRole="button" style={style} disabled={disabled} onPress={() => setShown(true)}>
        {coverWords(children)}
      </Pressable>
      <BottomUp
        type={type || 'modal'}
        isVisible={shown}
        onBackdropPress={close}
        percent={share}
        boxStyle={[fitsRows && growing, containerStyle]}
      >
        {hiddenHeader ? null : <SheetHeader title={title} confirmText={confirmText} onCancel={close} />}
        <ScrollView style={styles.rows} bounces={false}>
          {lists.map((item, place) => (
            <ActionSheetContent
              key={place}
              data={item}
              style={[place === lists.length - 1 && styles.noLine, itemStyle]}
              onPress={() => choose(item)}
            />
          ))}
        </ScrollView>
        {showCancel ? (
          <ActionSheetContent data={{label: '取消'}} style={[styles.noLine, styles.cancel]} onPress={close} />
        ) : null}
        {hasGround ? <SafeBottom /> : null}
      </BottomUp>
    </>
  )
}
ActionSheet.displayName = 'ActionSheet'

const styles = StyleSheet.create({
  // Longer than the window, they can still be reached.
  rows: {flexGrow: 0},
  noLine: {borderBottomWidth: 0},
  cancel: {marginTop: 8},
})
