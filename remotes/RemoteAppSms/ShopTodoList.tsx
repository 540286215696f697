import {PageBody, PageWrapper} from '@tamo/common'
import {dataOf, ErpHttp, type RequestOptions, type Source, useLoad} from '@tamo/core/requests'
import {getErpWaitHandle, getFsmsWaitHandle, getWMSWaitHandle, type WaitHandle} from '@tamo/core/requests/endpoints'
import {ScrollView, StyleSheet, Text, View} from 'react-native'

type ShopTask = {name?: string; deadline?: string}

async function todaysTasks(_: unknown, options?: RequestOptions): Promise<WaitHandle[]> {
  const tasks = await dataOf(ErpHttp.post<ShopTask[]>('/sms/qel.sms.home.storetask.find', {}, options))
  return tasks.map(({name, deadline}) => ({name, memo: `今日 ${deadline} 前完成`}))
}

/** Asks four services at once, most of them through the host's own endpoints. */
export default function ShopTodoList() {
  return (
    <PageWrapper title="任务待办" theme="light-content">
      <ScrollView contentContainerStyle={styles.content}>
        <Tasks title="店内任务" source={todaysTasks} />
        <Tasks title="门店" source={getErpWaitHandle} />
        <Tasks title="仓储" source={getWMSWaitHandle} />
        <Tasks title="食品安全" source={getFsmsWaitHandle} />
      </ScrollView>
    </PageWrapper>
  )
}

function Tasks({title, source}: {title: string; source: Source<WaitHandle[] | null, object | undefined>}) {
  const load = useLoad(source)
  return (
    <>
      <Text style={styles.section}>{title}</Text>
      <PageBody load={load} empty="没有待办" inline>
        {tasks =>
          tasks.map(({name, memo, count}) => (
            <View key={name} style={styles.row}>
              <View style={styles.text}>
                <Text style={styles.name}>{name}</Text>
                <Text style={styles.memo}>{memo}</Text>
              </View>
              <Text style={styles.count}>{count}</Text>
            </View>
          ))
        }
      </PageBody>
    </>
  )
}

const styles = StyleSheet.create({
  content: {padding: 12},
  section: {marginTop: 12, marginBottom: 8, marginLeft: 4, fontSize: 13, color: '#86909C'},
  row: {flexDirection: 'row', alignItems: 'center', marginBottom: 1, padding: 12, backgroundColor: '#fff'},
  text: {flex: 1},
  name: {fontSize: 15, color: '#1D2129'},
  memo: {marginTop: 4, fontSize: 13, color: '#86909C'},
  count: {fontSize: 15, fontWeight: '600', color: '#1A6AFF'},
})
