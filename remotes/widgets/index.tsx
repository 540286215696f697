// Nothing of the kits is used here: the home page would have to wait for all of them.
import {useLoad, useReloading} from '@tamo/core/requests'
import {colors} from '@tamo/theme/constants'
import {Pressable, StyleSheet, Text, View} from 'react-native'
import type {RemoteScreenProps} from '../types'
import {Card} from './Card'
import {askFor, type LiveCard, liveCards} from './liveCards'
import {Parts} from './Parts'
import {inStore, plainCards} from './plainCards'
import {Waiting} from './Waiting'

/** A card of the home page, whichever application it is asked of. */
export default function Widget({authModel, componentName, navigation}: RemoteScreenProps) {
  const store = authModel.use(state => state.userInfos.store?.id)
  // A name found in both tables is treated as live.
  const live = liveCards[componentName]
  const plain = plainCards[componentName]
  // Past this check one of the two is there, which the head and the body below rely on.
  if (!live && !plain) throw new Error('当前版本没有这个组件')
  return (
    <Card head={live ?? plain} open={page => navigation.navigate(page)}>
      {live ? <LiveBody card={live} /> : <Parts parts={inStore(plain.parts, store)} />}
    </Card>
  )
}

/**
 * A component of its own, so that its hooks run for live cards only and plain ones request
 * nothing. Parts already at hand are shown even while a reload runs or after it failed; then comes
 * the waiting state, then the notice. Both take the card's height, so it hardly jumps between
 * them.
 */
function LiveBody({card}: {card: LiveCard}) {
  const {data, loading, failed, offline, again} = useLoad((_body, options) => askFor(card, options))
  useReloading(again)
  // An answer can hold nothing to draw. The empty list then falls through to the notice, which
  // shows being offline before a failure, and a failure before the card's text for no data. Retry
  // is offered only for a failure while online.
  const parts = data ? card.parts(data) : []
  if (parts.length) return <Parts parts={parts} />
  if (loading) return <Waiting height={card.height} />
  return (
    <View style={[styles.notice, {minHeight: card.height}]}>
      <Text style={styles.text}>{offline ? '网络不可用，恢复后将自动加载' : (failed ?? card.empty)}</Text>
      {failed && !offline ? (
        <Pressable role="button" style={styles.retry} onPress={() => again()}>
          <Text style={styles.retryText}>重试</Text>
        </Pressable>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: colors.greyBg,
  },
  text: {flexShrink: 1, color: colors.textGrey, fontSize: 13},
  retry: {padding: 12},
  retryText: {color: colors.primary, fontSize: 13},
})
