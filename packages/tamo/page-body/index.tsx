import type {Load} from '@tamo/core/requests'
import {TOKEN} from '@tamo/theme/foundation'
import {LoadingAnimation} from '@tamo/theme/loading-animation'
import {type ReactNode, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {TamoButton} from '../button'
import {EmptyBox} from '../empty-box'
import {NoNetworkPicture} from '../empty-box/NoNetworkPicture'
import {FailedPicture} from './FailedPicture'
import {StateLine} from './StateLine'

type PageBodyProps<Data> = {
  /** What `useLoad` says; for data that is at hand, `{data}`. */
  load: Pick<Load<Data>, 'data'> & Partial<Load<Data>>
  /** Stands where the service has answered with nothing or with an empty list. */
  empty?: string
  /** For data that is neither, but holds a list. */
  isEmpty?: (data: NonNullable<Data>) => boolean
  /** One of several parts of a page: each state takes a line, not the whole body. */
  inline?: boolean
  children: (data: NonNullable<Data>) => ReactNode
}

const loadingText = '加载中...'
const offlineText = '网络不可用，恢复后将自动加载'

const isEmptyList = (data: unknown) => Array.isArray(data) && !data.length

/** The body of a page that loads: its data, or why there is none. Data that is there stays when a later load fails. */
export function PageBody<Data>({
  load,
  empty = '暂无数据',
  isEmpty = isEmptyList,
  inline,
  children,
}: PageBodyProps<Data>) {
  const {data, loading, offline, again} = load
  const failed = offline ? offlineText : load.failed
  const failedLine = failed ? <StateLine text={failed} failed onRetry={again} /> : null
  // Otherwise a second try over old rows would look like a success from its beginning.
  const [troubled, setTroubled] = useState(false)
  if (!loading && troubled !== Boolean(failed)) setTroubled(Boolean(failed))

  if (data !== undefined && data !== null && !isEmpty(data)) {
    return (
      <>
        {failedLine ?? (troubled ? <StateLine text={loadingText} /> : null)}
        {children(data)}
      </>
    )
  }
  if (inline) return failedLine ?? <StateLine text={loading ? loadingText : empty} />
  if (loading) {
    return (
      <View style={styles.loading}>
        <LoadingAnimation />
        <Text style={styles.loadingText}>{loadingText}</Text>
      </View>
    )
  }
  if (!failed) return <EmptyBox tips={empty} contentStyle={styles.notice} />
  return (
    <EmptyBox tips={failed} source={offline ? <NoNetworkPicture /> : <FailedPicture />} contentStyle={styles.notice}>
      {again ? (
        <TamoButton size="s" square type="ghost" style={styles.retry} onPress={() => again()}>
          重试
        </TamoButton>
      ) : null}
    </EmptyBox>
  )
}

const styles = StyleSheet.create({
  loading: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: TOKEN.space_8},
  loadingText: {color: TOKEN.grey_45, fontSize: TOKEN.font_size_2},
  notice: {justifyContent: 'center', marginTop: 0, paddingHorizontal: TOKEN.space_8, paddingBottom: TOKEN.space_8},
  retry: {marginTop: TOKEN.space_3},
})
