import {XLoading} from '@tamo/common/components/XLoading'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {SettingsPage} from '../SettingsPage'

/** A settings page that is covered while it searches or connects. */
export function DevicePage({title, busy, children}: {title: string; busy: boolean; children: ReactNode}) {
  return (
    <View style={styles.page}>
      <SettingsPage title={title}>{children}</SettingsPage>
      <XLoading loading={busy} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
