/*
 * Opens the pictures, files and videos that a page asks to see. The operations reach the two
 * components through refs, so the returned `view` must be rendered for them to work; a video on an
 * iPhone bypasses it and goes to the native player.
 */
import {TamoOpenMap, type TamoOpenMapHandle} from '@tamo/common/components/TamoOpenMap'
import {TamoPreview, type TamoPreviewHandle} from '@tamo/common/components/TamoPreview'
import {textIn} from '@tamo/core/utilities'
import {whichPhone} from '@tamo/phone/device'
import {TAMOAVPlayerBridge} from '@tamo/phone/video-player'
import {useRef} from 'react'
import {fieldsIn} from '../fieldsIn'
import type {PageService} from '../types'

export function usePreviewOperations(): PageService {
  const preview = useRef<TamoPreviewHandle>(null)
  const map = useRef<TamoOpenMapHandle>(null)
  return {
    operations: {
      preview(data) {
        const request = fieldsIn(data)
        const [type, url] = [textIn(request.type), textIn(request.url)]
        // Without an address nothing opens, even if `urlList` has entries.
        if (!url) return
        if (type === 'video' && whichPhone() === 'ios') TAMOAVPlayerBridge?.tamoAVPlayerEvent('play', url, () => {})
        else
          preview.current?.preview({type, url, urlList: Array.isArray(request.urlList) ? request.urlList : undefined})
      },
      closeOpenMap: () => map.current?.close(),
    },
    view: (
      <>
        <TamoPreview ref={preview} />
        <TamoOpenMap ref={map} />
      </>
    ),
  }
}
