/*
 * Turns the layout's banners, or three built-in ones, into pages for the carousel. Each page is a
 * picture, wrapped in a button only if its banner leads somewhere. At first just the first picture
 * is loaded and the others are empty boxes of the same size. They are filled once that picture and
 * the other loads have ended, or as soon as the carousel leaves its first page.
 */
import {rootNavigation} from '@tamo/core/navigation'
import {loadsEnded} from '@tamo/core/requests'
import {recordsIn, textIn} from '@tamo/core/utilities'
import {normalize} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import {useState} from 'react'
import {Image, StyleSheet, TouchableOpacity, View} from 'react-native'
import {academyName, useAcademy} from '../../../../academy'
import {Carousel, type Dots} from '../Carousel'
import {pictures} from '../pictures'
import type {ModuleProps} from '../types'

type Banner = {file?: {url?: unknown} | null; type?: unknown; url?: unknown}

const builtIn = ['banner-2', 'banner', 'banner-3'] as const

/**
 * The built-in banners appear only if the layout gives no record at all. They carry no type or
 * address of their own, so a press does nothing.
 */
function bannersOf(customerData?: ModuleProps['customerData']): Banner[] {
  const given = recordsIn(customerData?.banner as Banner[])
  return given.length ? given : builtIn.map(url => ({file: {url}}))
}

function pictureOf({file}: Banner, place: number) {
  const text = textIn(file?.url)
  // A web address is loaded, and other text is taken as the name of a bundled picture. An unknown
  // name falls back by place: place 4 gives 4 % 3 = 1, 'banner'.
  if (/^https?:\/\//.test(text)) return {uri: text}
  return pictures[Object.hasOwn(pictures, text) ? (text as keyof typeof pictures) : builtIn[place % builtIn.length]]
}

/** The banners of the layout, as they were on mount. */
export function Swiper({customerData}: ModuleProps) {
  const [banners] = useState(() => bannersOf(customerData))
  // All at once they would take the network from the figures of the page.
  const [withNeighbours, setWithNeighbours] = useState(false)
  // May be called repeatedly, by the end of the first picture and by each scroll event; after the
  // first call nothing changes any more.
  const showNeighbours = () => setWithNeighbours(true)
  const openAcademy = useAcademy({onBack() {}})

  function actionOf({type, url}: Banner) {
    // A type outranks the address: a banner with a type other than 'study' leads nowhere even if
    // it has a `url`.
    if (type) return type === 'study' ? openAcademy : undefined
    return textIn(url).trim() ? () => rootNavigation.navigate('baseWebView', {title: '', url}) : undefined
  }

  const pages = banners.map((banner, place) => {
    const picture =
      place && !withNeighbours ? (
        <View style={styles.picture} />
      ) : (
        <Image
          source={pictureOf(banner, place)}
          resizeMethod="resize"
          resizeMode="stretch"
          style={styles.picture}
          onLoadEnd={place ? undefined : () => loadsEnded().then(showNeighbours)}
        />
      )
    const action = actionOf(banner)
    // A bare picture needs no key, as the carousel wraps each page in a view that has one.
    if (!action) return picture
    // A banner with a type gets here only if it is 'study', so the academy's name fits.
    const name = banner.type ? academyName : `轮播图 ${place + 1}`
    return (
      <TouchableOpacity key={place} accessibilityRole="button" aria-label={name} activeOpacity={0.6} onPress={action}>
        {picture}
      </TouchableOpacity>
    )
  })
  return <Carousel pages={pages} dots={dots} onLeave={showNeighbours} style={styles.strip} />
}

const dots: Dots = {size: 6, activeWidth: 18, gap: 2, color: 'rgba(255,255,255,0.3)', activeColor: '#fff', bottom: 10}

const styles = StyleSheet.create({
  strip: {height: normalize(180), backgroundColor: TOKEN.primary_1},
  picture: {width: '100%', height: normalize(180)},
})
