/*
 * Puts a page's content into a layout with a fixed footer that shows the current user's type,
 * department and name, and follows `authModel` when they change.
 */
import {XBottomFixed} from '@tamo/common/components/XBottomFixed'
import {XText} from '@tamo/common/components/XText'
import {authModel} from '@tamo/core/session'
import {colors} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

/** A page's content above a line that tells who works here. */
export function XFBottomUser({children}: {children?: ReactNode}) {
  const user = authModel.use(state => state.userInfo)
  // Missing or empty parts are filtered out before joining, so they leave no double space. Without
  // a user the line is empty.
  const words = [user?.user_type_desc, user?.dept_name, user?.name]
  const footer = (
    <View style={styles.footer}>
      <XText size12 font999 numberOfLines={1}>
        {words.filter(Boolean).join(' ')}
      </XText>
    </View>
  )
  return <XBottomFixed footer={footer}>{children}</XBottomFixed>
}

const styles = StyleSheet.create({
  footer: {alignItems: 'center', paddingVertical: 8, paddingHorizontal: 12, backgroundColor: colors.white},
})
