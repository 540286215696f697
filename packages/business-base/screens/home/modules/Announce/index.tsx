/*
 * Shows up to four announcements as slides that turn by themselves, or a card that tells why there
 * are none. The list comes from one load with the body `latest`, and its `again` is also handed to
 * the poll for forced reading, which asks with the same body. An event and a timer after mount
 * call `again` as well. The window for forced reading is drawn beside the card and takes its state
 * from the poll.
 */
import {useLoad} from '@tamo/core/requests'
import {on} from '@tamo/phone/events'
import {StateLine} from '@tamo/tamo/page-body/StateLine'
import {TamoText} from '@tamo/tamo/text'
import {colors, normalize} from '@tamo/theme/constants'
import {Everywhere} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation'
import {useEffect} from 'react'
import {Image, StyleSheet, View} from 'react-native'
import {loadAnnouncements} from '../announcements'
import {Carousel, type Dots} from '../Carousel'
import {ModuleCard} from '../ModuleCard'
import {pictures} from '../pictures'
import type {ModuleProps} from '../types'
import {ForcedReading} from './ForcedReading'
import {Slide} from './Slide'
import {latest, useForcedReading} from './useForcedReading'

/** The head office's latest announcements, and the window for one that has to be read. */
export function Announce(_: ModuleProps) {
  const {data, failed, again} = useLoad(loadAnnouncements, latest)
  const {detail, visible, close} = useForcedReading(again)

  useEffect(() => on('NoticeRefresh', again), [again])
  // A second after mount the list is asked for once more. Leaving earlier clears the timer, so no
  // request starts for a card that is gone.
  useEffect(() => {
    const timer = setTimeout(again, 1000)
    return () => clearTimeout(timer)
  }, [again])

  function card() {
    // Slides come before any failure: `failed` is read only where there is no list. An empty list
    // and a missing one both go on to the card below, which tells them apart by `data`.
    if (data?.length) {
      // With places as keys, a refreshed list updates the slides that are there instead of
      // mounting new ones.
      const pages = data.slice(0, 4).map((item, place) => <Slide key={place} item={item} />)
      return <Carousel pages={pages} dots={dots} autoplay={5000} style={styles.carousel} />
    }
    return (
      <ModuleCard containerStyle={styles.card}>
        <Image source={pictures.notice} style={styles.picture} />
        {data ? (
          <TamoText font_size_4 grey_45 style={styles.none}>
            暂无公告
          </TamoText>
        ) : (
          <View style={styles.state}>
            <StateLine text={failed ?? '加载中...'} onRetry={failed ? again : undefined} />
          </View>
        )}
      </ModuleCard>
    )
  }

  // The poll may find a notice while the home is hidden, so the window is drawn through
  // `Everywhere` and not inside the card.
  return (
    <>
      {card()}
      {detail && (
        <Everywhere>
          <ForcedReading detail={detail} visible={visible} onClose={close} />
        </Everywhere>
      )}
    </>
  )
}

const dots: Dots = {size: 4, activeWidth: 8, gap: 4, color: TOKEN.primary_1, activeColor: TOKEN.primary_5, bottom: 6}

const styles = StyleSheet.create({
  carousel: {height: normalize(78), backgroundColor: colors.white},
  card: {minHeight: normalize(78), flexDirection: 'row', alignItems: 'center', paddingLeft: TOKEN.space_3},
  picture: {width: normalize(24), height: normalize(24)},
  none: {marginLeft: TOKEN.space_3},
  state: {flex: 1},
})
