import {NavigationContext} from '@react-navigation/native'
import {authModel} from '@tamo/core/session'
import {hostStore, useHomeListStore, useHomeStore} from '@tamo/core/stores'
import {onNetworkReturn} from '@tamo/phone/network/onNetworkReturn'
import {Boundary} from '@tamo/theme/boundary'
import {colors} from '@tamo/theme/constants'
import {LoadingAnimation} from '@tamo/theme/loading-animation'
import {SafeAreaBottomView} from '@tamo/theme/safe-area'
import {type ComponentType, Fragment, type ReactNode, useContext, useEffect, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {remoteAppsConfig, useRemoteBottomStore} from '../containers'
import {ErrorFallbackComponent, slot} from './ErrorFallbackComponent'
import {type Loaded, loadContainer} from './load'

/**
 * What the navigator gives a screen. What is given no `navigation` is a widget in a slot of the home page; what is given
 * no `route` is a tab there, and ends above the phone's bottom strip.
 */
type ScreenProps = {navigation?: unknown; route?: unknown}
type Place = {remoteApp: string; componentName: string}

/** The bundler's own words for a further script that didn't load are English. */
const inWords = (error: Error) =>
  error.name === 'ChunkLoadError' ? new Error('应用文件缺失或已损坏，请重新加载', {cause: error}) : error

function LoadingView({inSlot, strip}: {inSlot: boolean; strip: boolean}) {
  return (
    <View style={inSlot ? slot : styles.loading}>
      <View style={styles.loadingMiddle}>
        <View style={styles.animation}>
          <LoadingAnimation />
        </View>
        <Text style={styles.loadingText}>加载中...</Text>
      </View>
      {strip ? <SafeAreaBottomView style={styles.strip} /> : null}
    </View>
  )
}

function useBottomStrip({remoteApp, componentName}: Place) {
  return useRemoteBottomStore(
    ({remoteIsBottom}) => remoteIsBottom[`${remoteApp}.${componentName}`] ?? remoteIsBottom[remoteApp] ?? false,
  )
}

/**
 * Makes a screen of the host, or a widget of the home page, from one of a remote application. The container is loaded
 * at the first draw. What didn't load is tried again by whoever opens the page anew. What nobody can open anew, such as
 * a widget or a tab, and a page that `triesAgain`, does so when the network returns. `Frame` goes around what stands in
 * the application's place.
 */
export function getRemoteComponent(
  remoteApp: string,
  componentName: string,
  Frame: ComponentType<{children: ReactNode}> = Fragment,
  triesAgain = false,
) {
  const entry = remoteAppsConfig[remoteApp]
  if (!entry) {
    console.warn(`not found: ${remoteApp}`, componentName)
    return () => (
      <Frame>
        <Text style={styles.notFound}>{`not found: ${remoteApp}`}</Text>
      </Frame>
    )
  }

  const place = {remoteApp, componentName}
  let loading: Promise<Loaded> | undefined
  let loaded: Loaded | undefined

  const failure = (error: Error, inSlot: boolean) => (
    <Frame>
      <ErrorFallbackComponent {...place} inSlot={inSlot} error={error} />
    </Frame>
  )

  function RemoteScreen({inSlot, ...props}: ScreenProps & {inSlot: boolean}) {
    // Not Suspense: it holds finished content back for up to 300 ms once a loading view has shown.
    const [result, setResult] = useState(loaded)
    const isRoute = Boolean(props.route)
    const strip = useBottomStrip(place) && isRoute
    const comesBack = !isRoute || triesAgain

    useEffect(() => {
      let here = true
      const show = (outcome?: Loaded) => here && setResult(outcome)
      async function load() {
        // One that a gap has broken off may fail only now.
        await loading
        show(loaded)
        if (loaded) return
        loading ??= loadContainer(remoteApp, entry as NonNullable<typeof entry>).then(outcome => {
          loading = undefined
          if ('component' in outcome) loaded = outcome
          return outcome
        })
        show(await loading)
      }
      load()
      const stop = comesBack ? onNetworkReturn(load) : undefined
      return () => {
        here = false
        stop?.()
      }
    }, [comesBack])

    if (!result) return <LoadingView inSlot={inSlot} strip={isRoute} />
    if ('error' in result) return failure(result.error, inSlot)
    const Root = result.component
    return (
      <>
        <Root
          authModel={authModel}
          useStore={hostStore}
          useHomeStore={useHomeStore}
          useSelectStore={useHomeListStore}
          {...place}
          {...props}
        />
        {strip ? <SafeAreaBottomView style={styles.strip} /> : null}
      </>
    )
  }

  return function RemoteComponent(props: ScreenProps) {
    const around = useContext(NavigationContext)
    const inSlot = !props.navigation
    return (
      <Boundary fallback={error => failure(inWords(error), inSlot)}>
        <RemoteScreen {...props} navigation={props.navigation ?? around} inSlot={inSlot} />
      </Boundary>
    )
  }
}

const styles = StyleSheet.create({
  notFound: {padding: 24, color: 'red', fontSize: 16},
  loading: {flex: 1},
  loadingMiddle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  animation: {width: 100, height: 100, alignItems: 'center', justifyContent: 'center'},
  loadingText: {marginTop: 10, color: colors.textGrey, fontSize: 12},
  strip: {backgroundColor: colors.white},
})
