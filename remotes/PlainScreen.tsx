import {PageBody, PageWrapper} from '@tamo/common'
import {ScrollView, StyleSheet, Text, View} from 'react-native'
import type {RemoteScreenProps} from './types'

/** A business page with nothing of its own yet: says what the host handed over. */
export default function PlainScreen({authModel, componentName, remoteApp, route}: RemoteScreenProps) {
  const name = authModel.use(state => state.userInfos.name)
  return (
    <PageWrapper title={String(route?.params?.pageName ?? componentName)} theme="light-content">
      <ScrollView contentContainerStyle={styles.content}>
        <Row label="应用" value={remoteApp} />
        <Row label="版本" value={__VERSION__} />
        <Row label="当前用户" value={name || '未登录'} />
        <Text style={styles.section}>页面参数</Text>
        <PageBody load={{data: Object.entries(route?.params ?? {})}} empty="没有传入参数" inline>
          {params =>
            params.map(([key, value]) => (
              <Row key={key} label={key} value={typeof value === 'string' ? value : JSON.stringify(value)} />
            ))
          }
        </PageBody>
      </ScrollView>
    </PageWrapper>
  )
}

function Row({label, value}: {label: string; value: string}) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  content: {padding: 12},
  section: {marginTop: 16, marginBottom: 8, marginLeft: 4, fontSize: 13, color: '#86909C'},
  row: {flexDirection: 'row', marginBottom: 1, padding: 12, backgroundColor: '#fff'},
  label: {width: 110, fontSize: 14, lineHeight: 20, color: '#86909C'},
  value: {flex: 1, fontSize: 14, lineHeight: 20, color: '#1D2129'},
})
