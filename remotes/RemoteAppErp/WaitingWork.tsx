/*
 * Draws a page of to-do lists, a section for each service. Each `Tasks` loads its own path when it
 * appears and keeps its own state, so a service that fails leaves the other sections as they are.
 * A section shows loading, a failure that can be pressed to try again, the tasks, or a line saying
 * that there are none.
 */
import {ErpHttp} from '@tamo/core/requests'
import {useCallback, useEffect, useState} from 'react'
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native'
import type {RemoteScreenProps} from '../types'

/**
 * `name` serves as the key of its row, so it must be unique within the answer of one service.
 */
type Task = {name: string; memo?: string; count?: number}

/** Asks three services at once, through the host's own client. */
export default function WaitingWork({navigation}: RemoteScreenProps) {
  // The empty view at the right of the header is as wide as the back button, 48, which keeps the
  // title in the middle.
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Text accessibilityRole="button" accessibilityLabel="返回" onPress={navigation.goBack} style={styles.back}>
          ‹
        </Text>
        <Text style={styles.title}>待办事项</Text>
        <View style={styles.back} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Tasks title="门店" path="/erp/qel.erp.homepage.waithandle.app.find" />
        <Tasks title="仓储" path="/wms/qel.wms.waithandle.find" />
        <Tasks title="食品安全" path="/fsms/qel.fsms.storefilemanage.reminder" />
      </ScrollView>
    </View>
  )
}

function Tasks({title, path}: {title: string; path: string}) {
  // One value holds either the tasks or the stage of loading, so a list and a failure can't be
  // shown together; an empty array means loaded, with nothing to do.
  const [tasks, setTasks] = useState<Task[] | 'loading' | 'failed'>('loading')

  // `useCallback` keeps the function the same until `path` changes. Without it each draw would
  // make a new one, the effect below would load again, and its state change would cause the next
  // draw, without end.
  const load = useCallback(async () => {
    // On a retry this also takes the pressable line away while the request runs.
    setTasks('loading')
    try {
      const {code, data} = await ErpHttp.post<Task[] | null>(path)
      // An answer can arrive and still be a refusal: code 0 with null data becomes an empty list,
      // while any other code counts as failed, whatever its data.
      setTasks(code === 0 ? (data ?? []) : 'failed')
    } catch {
      // A request that throws ends in the same state as a refusal, so both offer the retry.
      setTasks('failed')
    }
  }, [path])
  // `void` drops the promise, because React takes what an effect returns for its cleanup function.
  useEffect(() => void load(), [load])

  return (
    <>
      <Text style={styles.section}>{title}</Text>
      {tasks === 'loading' ? (
        <Text style={styles.hint}>加载中...</Text>
      ) : tasks === 'failed' ? (
        <Pressable accessibilityRole="button" onPress={load}>
          <Text style={styles.hint}>加载失败，点击重试</Text>
        </Pressable>
      ) : tasks.length ? (
        tasks.map(({name, memo, count}) => (
          <View key={name} style={styles.row}>
            <View style={styles.text}>
              <Text style={styles.name}>{name}</Text>
              <Text style={styles.memo}>{memo}</Text>
            </View>
            <Text style={styles.count}>{count}</Text>
          </View>
        ))
      ) : (
        <Text style={styles.hint}>没有待办</Text>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#F4F5F7'},
  header: {flexDirection: 'row', alignItems: 'center', height: 48, backgroundColor: '#fff'},
  back: {width: 48, fontSize: 30, lineHeight: 40, textAlign: 'center', color: '#1D2129'},
  title: {flex: 1, textAlign: 'center', fontSize: 17, fontWeight: '600', color: '#1D2129'},
  content: {padding: 12},
  section: {marginTop: 12, marginBottom: 8, marginLeft: 4, fontSize: 13, color: '#86909C'},
  hint: {padding: 14, fontSize: 14, color: '#86909C', backgroundColor: '#fff'},
  row: {flexDirection: 'row', alignItems: 'center', marginBottom: 1, padding: 14, backgroundColor: '#fff'},
  text: {flex: 1},
  name: {fontSize: 15, color: '#1D2129'},
  memo: {marginTop: 4, fontSize: 13, color: '#86909C'},
  count: {fontSize: 15, fontWeight: '600', color: '#1A6AFF'},
})
