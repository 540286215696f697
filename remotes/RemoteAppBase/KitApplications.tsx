/*
 * Shows three kinds of application icon with the same four sample apps, so that they can be
 * compared. A small tile component lays out each row and leaves the drawing of an icon to its
 * caller. Presses on the middle sample are reported through one note above it, while the last
 * sample reads the stored quick access list and follows its changes.
 */
import {DragApplication, XApplication} from '@tamo/common'
import {images} from '@tamo/common/assets'
import {TamoCommApp} from '@tamo/common/widgets'
import {dayjs} from '@tamo/core/dates'
import {useWorkbenchStore} from '@tamo/core/stores'
import {TamoText} from '@tamo/tamo'
import {type ReactNode, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

/**
 * Routes serve as React keys and are matched against the stored favourites, so each must be unique
 * and spelled as in the store.
 */
const apps = [
  {text: '门店补货', route: 'RemoteAppErp.StoreReplenishment', image: images.appStoreReplenishment},
  {text: '采购收货单', route: 'RemoteAppErp.PurchaseReceive', image: images.appPurchaseReceipt},
  {text: '库存查询', route: 'RemoteAppErp.InventoryInquire', image: images.appInventoryCheck},
  {text: '生鲜商品采购退货单', route: 'RemoteAppErp.PurchaseReturn', image: images.appPurchaseReturn},
]
type App = (typeof apps)[number]

/**
 * Passes the place along with the app because callers derive the age of an app, or whether it can
 * be added, from where it stands.
 */
const Tiles = ({of, draw}: {of: App[]; draw(app: App, place: number): ReactNode}) => (
  <View style={styles.row}>
    {of.map((app, place) => (
      <View key={app.route} style={styles.cell}>
        {draw(app, place)}
      </View>
    ))}
  </View>
)

export default function KitApplications() {
  const [note, setNote] = useState('上架 30 天以内的应用带有角标')
  const favourites = useWorkbenchStore(state => state.quickAccessApps)
  // Keeps the order of apps, not that of the favourites, and leaves out favourites that aren't
  // among these four.
  const kept = apps.filter(({route}) => favourites.includes(route))
  // Counting back from today keeps the samples on both sides of the 30 days named in the note:
  // steps of 20 give 0, 20, 40 and 60 days, steps of 40 give 0, 40, 80 and 120.
  const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD')

  return (
    <SamplePage title="应用图标">
      <Sample name="常用应用 TamoCommApp" note="按权限显示，最多八个" stacked>
        <View style={styles.row}>
          <TamoCommApp />
        </View>
      </Sample>
      <Sample name="应用 XApplication" note={note} stacked>
        <Tiles
          of={apps}
          draw={(app, place) => (
            <XApplication {...app} createTime={daysAgo(place * 20)} onPress={route => setNote(`点击了 ${route}`)} />
          )}
        />
        <Tiles
          of={apps}
          draw={(app, place) => (
            <XApplication
              {...app}
              operation={place < 2}
              onOperation={listed => setNote(`${listed ? '添加' : '移除'}了${app.text}`)}
            />
          )}
        />
      </Sample>
      <Sample name="我的常用 DragApplication" note="第一行的角标会把应用移出工作台的“我的常用”" stacked>
        {kept.length ? (
          <Tiles of={kept} draw={app => <DragApplication {...app} />} />
        ) : (
          <TamoText grey_45>这几个应用都不在“我的常用”里</TamoText>
        )}
        <Tiles
          of={apps}
          draw={(app, place) => <DragApplication {...app} createTime={daysAgo(place * 40)} isStaging />}
        />
      </Sample>
    </SamplePage>
  )
}

/**
 * A quarter of the width each lets the four apps fill exactly one row; the row doesn't wrap, so a
 * fifth would run past the edge.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  cell: {width: '25%', paddingHorizontal: 4},
})
