import {ScrollView, StyleSheet, Text, View} from 'react-native'
import type {RemoteScreenProps} from './types'

/** A business page with nothing of its own yet: says what the host handed over. */
export function PlainScreen({authModel, componentName, remoteApp, navigation, route}: RemoteScreenProps) {
  const name = authModel.use(state => state.userInfos.name)
  const params = Object.entries(route?.params ?? {})
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Text accessibilityRole="button" accessibilityLabel="返回" onPress={navigation.goBack} style={styles.back}>
          ‹
        </Text>
        <Text style={styles.title}>{String(route?.params?.pageName ?? componentName)}</Text>
        <View style={styles.back} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Row label="应用" value={remoteApp} />
        <Row label="版本" value={__VERSION__} />
        <Row label="当前用户" value={name || '未登录'} />
        <Text style={styles.section}>页面参数</Text>
        {params.length ? null : <Text style={styles.empty}>没有传入参数</Text>}
        {params.map(([key, value]) => (
          <Row key={key} label={key} value={typeof value === 'string' ? value : JSON.stringify(value)} />
        ))}
      </ScrollView>
    </View>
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
  page: {flex: 1, backgroundColor: '#F4F5F7'},
  header: {flexDirection: 'row', alignItems: 'center', height: 48, backgroundColor: '#fff'},
  back: {width: 48, fontSize: 30, lineHeight: 40, textAlign: 'center', color: '#1D2129'},
  title: {flex: 1, textAlign: 'center', fontSize: 17, fontWeight: '600', color: '#1D2129'},
  content: {padding: 12},
  section: {marginTop: 16, marginBottom: 8, marginLeft: 4, fontSize: 13, color: '#86909C'},
  empty: {marginLeft: 4, fontSize: 14, color: '#86909C'},
  row: {flexDirection: 'row', marginBottom: 1, padding: 14, backgroundColor: '#fff'},
  label: {width: 110, fontSize: 14, lineHeight: 20, color: '#86909C'},
  value: {flex: 1, fontSize: 14, lineHeight: 20, color: '#1D2129'},
})
