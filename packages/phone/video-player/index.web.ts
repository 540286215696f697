/*
 * Plays videos in the browser under the native player's name, after noting the call for the
 * simulator.
 */
import {noteNativeCall} from '../simulator/nativeCall.web'
import {playVideo} from './player.web'
import type {VideoPlayer} from './types'

export const TAMOAVPlayerBridge: VideoPlayer | undefined = {
  tamoAVPlayerEvent(event, url) {
    noteNativeCall('TAMOAVPlayerBridge.tamoAVPlayerEvent', {event, url})
    playVideo(url)
  },
}
