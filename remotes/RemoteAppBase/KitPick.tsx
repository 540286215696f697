/*
 * Tries out the picking sheet with several sets of options and lists the files it hands back. A
 * button stores its options in sheet, which both opens the one TamoUploadImage at the bottom and
 * configures it. The component's callbacks lead to take, which closes the sheet and adds a file,
 * or to tell, which closes it and shows a toast. Nothing is uploaded here; the upload sample just
 * navigates to a web page.
 */
import type {TamoUploadImageProps} from '@tamo/common/components/TamoUploadImage'
import {settings} from '@tamo/core/settings'
import {TamoButton, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {type ComponentType, useState} from 'react'
import {Image, StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

/**
 * Read once, when this module is evaluated, so the global must be in place before the module
 * loads.
 */
const TamoUploadImage = __TAMO_COMPONENT__.TamoUploadImage as ComponentType<TamoUploadImageProps>

const sheets: Record<string, TamoUploadImageProps> = {
  '图片，最多三张': {multiple: true, maxFiles: 3},
  图片或文件: {uploadType: 'file', needSave: true},
  照片或视频: {cameraPick: true, needSave: true},
  自定义: {
    series: true,
    customPickList: [
      {label: '连拍', value: 'photo', subLabel: '一次拍多张'},
      {label: '查看示例', value: 'sample'},
      {label: '从相册选取', value: 'openPicker', disabled: true, subLabel: '巡店须现场拍摄'},
    ],
  },
}

// The mixed sheet is the host's own: only a web page can ask for it.
const testPage = {title: '测试页', url: `${settings.apiUrl}/test-page`}

type Picked = {path: string; filename?: string; mime: string; size: number; data?: string}

export default function KitPick({navigation, remoteApp}: RemoteScreenProps) {
  // Undefined means closed. Spreading undefined into the component adds no props, so it can stay
  // mounted between uses.
  const [sheet, setSheet] = useState<TamoUploadImageProps>()
  const [files, setFiles] = useState<Picked[]>([])
  const close = () => setSheet(undefined)

  // A call without a file changes nothing and leaves the sheet open.
  function take(file?: Picked) {
    if (!file) return
    close()
    // Appends to the latest list, so when several files arrive before the next render, none
    // overwrites another.
    setFiles(earlier => [...earlier, file])
  }
  function tell(text: string) {
    close()
    TamoToast.show(text)
  }

  // Sizes are rounded up to whole KB: 1500 bytes show as 2 KB, and 1 byte as 1 KB. A preview needs
  // the base64 data, so a file without it gets a text row alone. The file callback delivers uri
  // and type, which are renamed to path and mime so that both kinds of pick go through take in one
  // shape.
  return (
    <SamplePage title="拍照与选取">
      <Sample name="TamoUploadImage" note="只负责选取，检查和上传由调用方来做">
        {Object.entries(sheets).map(([name, props]) => (
          <TamoButton key={name} size="s" onPress={() => setSheet(props)}>
            {name}
          </TamoButton>
        ))}
      </Sample>
      <Sample name="选到的文件" stacked>
        {files.length ? null : <TamoText grey_45>还没有选取文件</TamoText>}
        {files.map(({path, filename, mime, size, data}) => (
          <View key={path} role="listitem" style={styles.file}>
            <View style={styles.texts}>
              <TamoText numberOfLines={2}>{filename ?? '未命名'}</TamoText>
              <TamoText grey_45 font_size_2>{`${mime} · ${Math.ceil(size / 1024)} KB`}</TamoText>
            </View>
            {data ? <Image source={{uri: `data:${mime};base64,${data}`}} style={styles.picture} /> : null}
          </View>
        ))}
      </Sample>
      <Sample name="TamoUploadFiles" note="选取并上传，由网页打开：按测试页的 uploadMixFiles">
        <TamoButton size="s" onPress={() => navigation.navigate(`${remoteApp}.BaseWebView`, testPage)}>
          打开测试页
        </TamoButton>
      </Sample>
      <TamoUploadImage
        {...sheet}
        visible={Boolean(sheet)}
        setVisible={close}
        handleUploadImage={take}
        handleUploadFile={file => take({...file, path: file.uri, mime: file.type})}
        onSeriesShoot={() => tell('由调用方开始连拍')}
        handleViewImage={() => tell('由调用方打开示例')}
      />
    </SamplePage>
  )
}

const styles = StyleSheet.create({
  file: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_3},
  texts: {flex: 1},
  picture: {width: 56, height: 56, borderRadius: TOKEN.border_radius_m},
})
