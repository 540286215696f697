import {TamoScrollview} from '@tamo/common/components/TamoScrollview'
import {useHomeStore} from '@tamo/core/stores'
import {TOKEN} from '@tamo/theme/foundation'
import {useState} from 'react'
import {RefreshControl, StyleSheet} from 'react-native'
import {PageWarpper} from '../../tab-frame'
import {useChores} from './chores'
import {CustomView} from './host/CustomView'
import {SlotLine} from './host/Slot'
import {useLayoutLoad, useRecords} from './layout/records'
import {ApkReadyBar, AuthenticationDialog, SmsTaskNotify, useCustomerService} from './notices'

const SCROLL_STEP = 50
const floatConfig = {defaultY: 146, nodeWidth: 60, hiddenDistance: 24}

/** Apart from the rest of the page, which a scroll doesn't draw again. */
function Body({load}: {load: ReturnType<typeof useLayoutLoad>}) {
  const customModule = useHomeStore(state => state.customModule)
  const customerService = useCustomerService()
  const [scrollY, setScrollY] = useState(0)

  return (
    <TamoScrollview
      {...customerService}
      defaultSide="left"
      newStyle
      floatConfig={floatConfig}
      style={styles.scroll}
      contentContainerStyle={styles.content}
      // The skeletons show the load.
      refreshControl={<RefreshControl refreshing={false} onRefresh={load.again} />}
      scrollEventThrottle={16}
      onScroll={({nativeEvent}) => setScrollY(Math.round(nativeEvent.contentOffset.y / SCROLL_STEP) * SCROLL_STEP)}
    >
      <ApkReadyBar />
      {load.failed ? <SlotLine failed text={`首页布局加载失败：${load.failed}`} onRetry={load.again} /> : null}
      <CustomView loading={load.loading} scrollY={scrollY} customModule={customModule} />
      <AuthenticationDialog />
    </TamoScrollview>
  )
}

/** The first tab: the modules of the person's layout. */
export function Home() {
  const load = useLayoutLoad()
  // The layout screen's load is not to have the modules beneath it begin anew.
  const loading = useRecords(({editor}) => editor === 'closed') && load.loading
  useChores()

  return (
    <>
      <PageWarpper>
        <Body load={{...load, loading}} />
      </PageWarpper>
      <SmsTaskNotify loading={loading} />
    </>
  )
}

const styles = StyleSheet.create({
  scroll: {padding: 0},
  // The page's end can be scrolled clear of the task bar.
  content: {paddingHorizontal: TOKEN.space_3, paddingBottom: 64},
})
