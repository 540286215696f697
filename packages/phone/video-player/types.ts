/** The iPhone's player, which covers the app. Android's is `NativeVideoPlayer` of the site map's module. */
export type VideoPlayer = {
  tamoAVPlayerEvent(event: 'play', url: string, callback: () => void): void
}
