/*
 * Tries the two upload sheets, KmsUploadFiles and UploadFiles, the latter in two set-ups. A button
 * opens a sheet, the sheet hands its content to onEdit, and Written shows on the page what has
 * been kept. The same note goes back in as data, so a sheet that is opened again starts from it.
 */
import {Files, KmsUploadFiles, UploadFiles} from '@tamo/common'
import {TamoButton, TamoText} from '@tamo/tamo'
import {useState} from 'react'
import {View} from 'react-native'
import {Sample, SamplePage} from './Sample'

type Note = {memo?: string; urls?: string[]}

/**
 * A note starts as an empty object, so both fields may be absent. Absent urls become an empty
 * list, which makes the length check and Files work without further tests.
 */
function Written({note: {memo, urls = []}}: {note: Note}) {
  if (!memo && !urls.length) return <TamoText grey_45>还没有内容</TamoText>
  return (
    <View>
      {memo ? <TamoText>{memo}</TamoText> : null}
      <Files title="附件信息" data={urls} />
    </View>
  )
}

export default function KitUploadSheets() {
  // Names the one open sheet. Undefined means none, and each sheet compares it with its own name.
  const [open, setOpen] = useState<'inspection' | 'log' | 'photos'>()
  // Three separate notes, so that what is written in one sheet doesn't turn up in another.
  const [inspection, setInspection] = useState<Note>({})
  const [log, setLog] = useState<Note>({})
  const [photos, setPhotos] = useState<Note>({})
  // Shared by confirm and close. It leaves the notes alone, as they change only through onEdit.
  const close = () => setOpen(undefined)
  // The sheets stand beside the page: on an iPhone they cover the view that they are in.
  return (
    <>
      <SamplePage title="附件上传">
        <Sample name="KmsUploadFiles" note="发布后才交回内容，取消则不保留" stacked>
          <Written note={inspection} />
          <TamoButton onPress={() => setOpen('inspection')}>写巡店记录</TamoButton>
        </Sample>
        <Sample name="UploadFiles" note="每次改动都立即交回" stacked>
          <Written note={log} />
          <TamoButton onPress={() => setOpen('log')}>写施工日志</TamoButton>
        </Sample>
        <Sample name="UploadFiles" note="半屏、只选图片、可以不填" stacked>
          <Written note={photos} />
          <TamoButton onPress={() => setOpen('photos')}>补充货架照片</TamoButton>
        </Sample>
      </SamplePage>
      <KmsUploadFiles
        show={open === 'inspection'}
        title="巡店记录"
        data={inspection}
        onEdit={setInspection}
        onConfirm={close}
        onClose={close}
      />
      <UploadFiles
        show={open === 'log'}
        title="施工日志"
        data={log}
        onEdit={setLog}
        onConfirm={close}
        onClose={close}
      />
      <UploadFiles
        show={open === 'photos'}
        title="货架照片"
        data={photos}
        percent={0.55}
        fileShow={false}
        isEmpty={false}
        tipItemName="说明"
        rightTitle="完成"
        onEdit={setPhotos}
        onConfirm={close}
        onClose={close}
      />
    </>
  )
}
