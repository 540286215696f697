import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {ScrollView, type ScrollViewProps, StyleSheet} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

type SettingsPageProps = Pick<ScrollViewProps, 'refreshControl'> & {
  title?: string
  /** Stays below the rows, and keeps clear of the phone's bottom edge by itself. */
  footer?: ReactNode
  children?: ReactNode
}

/** The frame of every settings page: the header over rows that scroll. */
export function SettingsPage({title, footer, refreshControl, children}: SettingsPageProps) {
  const {bottom} = useSafeAreaInsets()
  const paddingBottom = TOKEN.space_3 + (footer ? 0 : bottom)
  return (
    <PageWrapper title={title}>
      <ScrollView contentContainerStyle={[styles.rows, {paddingBottom}]} refreshControl={refreshControl}>
        {children}
      </ScrollView>
      {footer}
    </PageWrapper>
  )
}

const styles = StyleSheet.create({rows: {flexGrow: 1, paddingHorizontal: TOKEN.space_3}})
