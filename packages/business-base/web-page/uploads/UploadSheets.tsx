/*
 * Opens what a page's upload request needs and hands the picked files to the functions that
 * `uploadsFor` made for that request. A new `asked` runs `begin`, which closes what was open and
 * then starts the mixed picker, the camera or the sheet. Shooting a series leaves for a screen of
 * its own, with the page's fields as they came.
 */
import {type PickEntry, TamoUploadImage} from '@tamo/common/components/TamoUploadImage'
import {openRoute} from '@tamo/core/navigation'
import type {UploadConfig} from '@tamo/core/uploads'
import {useEffect, useEffectEvent, useMemo, useRef, useState} from 'react'
import {TamoUploadFiles, type TamoUploadFilesHandle} from '../../upload-kit/TamoUploadFiles'
import type {PageContext} from '../types'
import {uploadsFor} from './sending'

export type Asked = {method: 'uploadImage' | 'uploadFiles' | 'uploadMixFiles'; fields: Record<string, unknown>}

/** Serves the page's last request for an upload; each new `asked` opens what it needs. */
export function UploadSheets({page, asked}: {page: PageContext; asked: Asked}) {
  // Kept while `asked` stays the same, because `uploadsFor` notes the session when it is called.
  // Made anew on each render, it would take a later sign-in for the one that asked.
  const uploads = useMemo(() => uploadsFor(asked.fields, page.sendMessageToH5), [asked, page.sendMessageToH5])
  const {request} = uploads
  const mixed = useRef<TamoUploadFilesHandle>(null)
  const [picking, setPicking] = useState(false)
  const [mediaType, setMediaType] = useState<UploadConfig['mediaType']>('photo')

  // As an effect event it reads the current `uploads` without making the effect depend on them, so
  // a mere render opens nothing again.
  const begin = useEffectEvent(() => {
    setPicking(false)
    mixed.current?.close()
    if (asked.method === 'uploadMixFiles') mixed.current?.configUpload(request)
    else if (asked.method === 'uploadImage' && request.onlyCamera) uploads.camera()
    else {
      setPicking(true)
      if (request.mediaType) setMediaType(request.mediaType)
    }
  })
  useEffect(() => begin(), [asked])

  // Decides both what the sheet offers and how the page is answered: media picked for
  // `uploadFiles` is reported as `uploadFileResult`.
  const forFiles = asked.method === 'uploadFiles'
  return (
    <>
      <TamoUploadImage
        visible={picking}
        setVisible={setPicking}
        uploadType={forFiles ? 'file' : 'image'}
        mediaType={mediaType}
        maxFiles={request.maxFiles as number | undefined}
        multiple={Boolean(request.multiple)}
        cameraPick={Boolean(request.cameraPick)}
        needSave={Boolean(request.needSave)}
        series={Boolean(request.series)}
        customPickList={(page.customPickerList ?? request.customPickList) as PickEntry[] | undefined}
        handleUploadImage={file => {
          if (!file) return
          setPicking(false)
          uploads.media(file, forFiles ? 'uploadFileResult' : 'uploadResult')
        }}
        handleUploadFile={file => {
          setPicking(false)
          uploads.document(file)
        }}
        onSeriesShoot={needSave => {
          setPicking(false)
          openRoute('RemoteAppSms.ShopPhoto', {...asked.fields, needSave})
        }}
      />
      <TamoUploadFiles ref={mixed} onUpload={uploads.list} />
    </>
  )
}
