/*
 * Draws the shop's tasks and the to-do lists of three other services as sections of one page. Each
 * `Tasks` loads its own `source`, so the sections load and fail separately. `todaysTasks` brings
 * the shop's tasks into the shape of the other lists, which lets one component draw them all. What
 * a press opens is decided by `pageOf`.
 */
import {PageBody, PageWrapper} from '@tamo/common'
import {type Target, targetOfTodo} from '@tamo/common/config/targets'
import {useOpenRoute} from '@tamo/core/navigation'
import {dataOf, ErpHttp, type RequestOptions, type Source, useLoad, useReloading} from '@tamo/core/requests'
import {getErpWaitHandle, getFsmsWaitHandle, getWMSWaitHandle, type WaitHandle} from '@tamo/core/requests/endpoints'
import {TamoCell, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {ScrollView, StyleSheet, View} from 'react-native'

type ShopTask = {fid?: string; name?: string; deadline?: string}

/**
 * The first parameter is unused, but has to stay: a `Source` gets its body first and the options
 * second.
 */
async function todaysTasks(_: unknown, options?: RequestOptions): Promise<WaitHandle[]> {
  const tasks = await dataOf(ErpHttp.post<GivenList<ShopTask>>('/sms/qel.sms.home.storetask.find', {}, options))
  // `fid` becomes `id`, which `taskPage` turns back. A deadline of 18:00 reads 今日 18:00 前完成;
  // without one, or with an empty one, the text is 今日完成.
  return entriesIn(tasks).map(({fid, name, deadline}) => ({
    id: fid,
    name,
    memo: deadline ? `今日 ${deadline} 前完成` : '今日完成',
  }))
}

/**
 * Fits only tasks from `todaysTasks`, whose `id` is the `fid` that the detail page is given.
 */
const taskPage = ({id}: WaitHandle) => ({route: 'RemoteAppSms.CommonTaskDetail', params: {fid: id}})

/** Asks four services at once, most of them through the host's own endpoints. */
export default function ShopTodoList() {
  return (
    <PageWrapper title="任务待办" theme="light-content">
      <ScrollView contentContainerStyle={styles.content}>
        <Tasks title="店内任务" source={todaysTasks} pageOf={taskPage} />
        <Tasks title="门店" source={getErpWaitHandle} />
        <Tasks title="仓储" source={getWMSWaitHandle} />
        <Tasks title="食品安全" source={getFsmsWaitHandle} />
      </ScrollView>
    </PageWrapper>
  )
}

type TasksProps = {
  title: string
  source: Source<GivenList<WaitHandle>, object | undefined>
  /**
   * May give undefined for a task that has no page; that is an expected answer and not an error.
   */
  pageOf?: (task: WaitHandle) => Target | undefined
}

/**
 * Sections that name no `pageOf` find their pages through `targetOfTodo`.
 */
function Tasks({title, source, pageOf = targetOfTodo}: TasksProps) {
  // The answer is a `GivenList`, so `entriesIn` makes an array of it before `PageBody` gets it;
  // the other parts of `load` are passed on unchanged.
  const load = useLoad(source)
  useReloading(load.again)
  const openRoute = useOpenRoute()
  return (
    <>
      <TamoText grey_45 font_size_2 style={styles.section}>
        {title}
      </TamoText>
      <View style={styles.card}>
        <PageBody load={{...load, data: entriesIn(load.data)}} empty="没有待办" inline>
          {tasks =>
            tasks.map(task => {
              // Found once for each task and used twice, so the arrow and the press agree: with a
              // page there is an arrow and the press opens it, without one there is no arrow and
              // the press shows a toast.
              const page = pageOf(task)
              // The name stands in as key when a task has no `id`, so tasks without one need
              // different names. The last task is told by identity and gets no divider.
              return (
                <TamoCell
                  key={task.id ?? task.name}
                  title={
                    <>
                      <TamoText font_size_4>{task.name}</TamoText>
                      <TamoText font_size_2 grey_45>
                        {task.memo}
                      </TamoText>
                    </>
                  }
                  value={task.count}
                  isLink={Boolean(page)}
                  divider={task !== tasks.at(-1)}
                  onPress={() => (page ? openRoute(page.route, page.params) : TamoToast.show('暂未开发'))}
                />
              )
            })
          }
        </PageBody>
      </View>
    </>
  )
}

/**
 * `overflow` cuts the cells to the rounded corners of the card.
 */
const styles = StyleSheet.create({
  content: {padding: TOKEN.space_3},
  section: {marginTop: TOKEN.space_3, marginBottom: TOKEN.space_2, marginLeft: TOKEN.space_1},
  card: {overflow: 'hidden', borderRadius: TOKEN.border_radius_m, backgroundColor: '#fff'},
})
