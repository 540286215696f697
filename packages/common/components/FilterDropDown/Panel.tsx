/*
 * Draws a white panel inside a drop-down: an optional header, the caller's filters in a scrolling
 * body, and the reset and confirm buttons below them. The open state belongs to the caller, so the
 * header, the phone's back button and XDropdown all work through setIsShow.
 */
import {onBackPress} from '@tamo/phone/back-button'
import {colors} from '@tamo/theme/constants'
import {useIsInView} from '@tamo/theme/floating'
import {type ReactNode, useEffect} from 'react'
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {ButtonGroup} from '../ButtonGroup'
import {Header, type HeaderTheme} from '../Header'
import {HeaderTitle} from '../HeaderTitle'
import {XDropdown} from '../XDropdown'

export type PanelProps = {
  isShow?: boolean
  setIsShow: (isShow: boolean) => void
  onReset: () => void
  onConfirm: () => void
  isHiddenHeader?: boolean
  theme?: HeaderTheme
  children?: ReactNode
}

/** The filters of a page, hanging from the top of its parent: that is the whole screen, header included. Its buttons don't close it. */
export function Panel({
  isShow,
  setIsShow,
  onReset,
  onConfirm,
  isHiddenHeader,
  theme = 'dark-content',
  children,
}: PanelProps) {
  // The body takes at most 0.6 of the window: a height of 800 gives 480. Longer filters scroll,
  // while the buttons stay in view below them.
  const {height} = useWindowDimensions()
  const isInView = useIsInView()

  useEffect(() => {
    if (!isShow) return
    // What onBackPress returns becomes the effect's cleanup, which React runs when the panel
    // closes, unmounts or gets another setIsShow.
    return onBackPress(() => {
      // A filter may have opened its selector above.
      if (!isInView()) return false
      setIsShow(false)
      return true
    })
  }, [isShow, setIsShow, isInView])

  return (
    <XDropdown isShow={isShow} setIsShow={setIsShow}>
      {isHiddenHeader ? null : (
        <Header
          theme={theme}
          centerComponent={<HeaderTitle theme={theme} title="条件查询" />}
          onBack={() => setIsShow(false)}
        />
      )}
      <View style={[styles.body, {maxHeight: height * 0.6}]}>
        <ScrollView contentContainerStyle={styles.fields} keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
        <View style={styles.buttons}>
          <ButtonGroup onReset={onReset} onOk={onConfirm} />
        </View>
      </View>
    </XDropdown>
  )
}

const styles = StyleSheet.create({
  body: {backgroundColor: colors.white},
  fields: {paddingHorizontal: 14},
  buttons: {padding: 14},
})
