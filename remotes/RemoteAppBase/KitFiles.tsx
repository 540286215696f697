/*
 * Shows file lists, image galleries, resized images, a map card and previews for images,
 * documents, video and web pages. The addresses are built once from the app settings and reused
 * across the samples, with some that are meant to fail loading. The file list and the cycling
 * picture run on page state. The preview and the map card are mounted once beside the page and
 * opened through refs, so the buttons pass them data only when pressed.
 */
import {Files, Images, ResizeImage} from '@tamo/common'
import {ImageModal} from '@tamo/common/components/Images'
import {TamoOpenMap, type TamoOpenMapHandle} from '@tamo/common/components/TamoOpenMap'
import {TamoPreview, type TamoPreviewHandle} from '@tamo/common/components/TamoPreview'
import {settings} from '@tamo/core/settings'
import {TamoButton, TamoToast, TOKEN} from '@tamo/tamo'
import {useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

const shelves = [1, 2, 3].map(
  number => `${settings.remoteAssetsUrl}/host-app-tamo/remote-assets/prod/assets/samples/shelf-${number}.png`,
)
/**
 * Has no suffix, so that each use can add its own: .png for the photos, and .png, .pdf and .mp4
 * for the list of missing files.
 */
const gone = `${settings.apiUrl}/samples/gone`
const film = `${settings.apiUrl}/samples/inspection.mp4`
const word = `${settings.apiUrl}/samples/inspection.docx`
const pdf = `${settings.apiUrl}/papers/食品安全管理规范.pdf`
/**
 * The failing address comes last, which makes it the fourth picture, as the note of that sample
 * says.
 */
const photos = [...shelves, `${gone}.png`]

/**
 * Names are given separately from the addresses, so they can be longer or different. The last
 * address is percent-encoded by encodeURI, which leaves its slashes and colon as they are, while
 * the other PDF keeps its Chinese characters.
 */
const attachments = [
  {url: shelves[0], name: '1 号货架.png'},
  {url: film, name: '巡店录像.mp4'},
  {url: pdf, name: '食品安全管理规范.pdf'},
  {url: word, name: '巡店记录.docx'},
  {url: shelves[1], name: '华东区域门店冬季陈列调整之后的 2 号货架（店长复核版）.png'},
  {url: encodeURI(`${settings.apiUrl}/papers/订货单.pdf`), name: '订货单.pdf'},
]

/**
 * The keys become the button texts, and each value goes to preview unchanged. The image entry adds
 * the list of all photos to its own address.
 */
const previews = {
  图片: {type: 'image', url: shelves[0], urlList: photos.map(url => ({url}))},
  PDF: {type: 'file', url: pdf},
  视频: {type: 'video', url: film},
  网页: {type: 'page', url: `${settings.apiUrl}/help/store-order`},
}

const store = {name: '文三路店', address: '杭州市西湖区文三路 90 号', point: {latitude: 30.2791, longitude: 120.1452}}

export default function KitFiles() {
  // Both data and fileList are derived from this one array, so an index means the same file in
  // each. Deleting index 2 keeps all entries whose place isn't 2, in a new array, and the
  // following files move up by one.
  const [files, setFiles] = useState(attachments)
  // Advances with a remainder, so after index 3 it returns to 0: (3 + 1) % 4. The length comes
  // from photos, so more pictures can be added.
  const [photo, setPhoto] = useState(0)
  // Empty until the preview at the end of the page is mounted, hence the optional call in the
  // button handlers. The map ref works the same way.
  const preview = useRef<TamoPreviewHandle>(null)
  const map = useRef<TamoOpenMapHandle>(null)
  // The preview and the map card come after the page in the same view, so they aren't part of its
  // content, and later siblings are drawn above earlier ones. In the sample without a picture the
  // file is undefined, so its key goes through String.
  return (
    <View style={styles.screen}>
      <SamplePage title="附件与图片">
        <Sample name="Files" note="可折叠、可删除" stacked>
          <View>
            <Files
              foldable
              data={files.map(({url}) => url)}
              fileList={files}
              onDelete={index => setFiles(files.filter((_, place) => place !== index))}
            />
          </View>
        </Sample>
        <Sample name="Files" note="只有地址，文件已不存在" stacked>
          <View>
            <Files title data={['.png', '.pdf', '.mp4'].map(suffix => gone + suffix)} />
          </View>
        </Sample>
        <Sample name="Images" note="左右滑动翻页，双击或双指缩放" stacked>
          <Images data={[...photos, ...shelves]} />
        </Sample>
        <Sample name="TamoOpenMap" note="选了地图应用后自行收起">
          <TamoButton size="m" onPress={() => map.current?.openMap(store)}>
            地图卡片
          </TamoButton>
          <TamoButton size="m" onPress={() => map.current?.close()}>
            收起卡片
          </TamoButton>
        </Sample>
        <Sample name="ImageModal">
          <ImageModal data={shelves} imageStyle={styles.thumbnail} />
        </Sample>
        <Sample name="ResizeImage" note="定宽、定高，以及图片所代表的文件">
          <ResizeImage
            source={{uri: shelves[0]}}
            width={160}
            filePath={pdf}
            onPress={() => TamoToast.show('点了图片')}
          />
          <ResizeImage source={{uri: shelves[1]}} width={160} height={112} fitable filePath={word} />
        </Sample>
        <Sample name="ResizeImage" note="没有图片，以及画不出的文件">
          {[undefined, film].map(file => (
            <View key={String(file)} style={styles.half}>
              <ResizeImage source={file ? {uri: file} : undefined} filePath={file} />
            </View>
          ))}
        </Sample>
        <Sample name="ResizeImage" note="第四张加载失败" stacked>
          <View style={styles.row}>
            <ResizeImage source={{uri: photos[photo]}} height={170} />
          </View>
          <TamoButton size="m" onPress={() => setPhoto((photo + 1) % photos.length)}>
            换一张
          </TamoButton>
        </Sample>
        <Sample name="TamoPreview" note="长按图片可保存">
          {Object.entries(previews).map(([name, data]) => (
            <TamoButton key={name} size="m" onPress={() => preview.current?.preview(data)}>
              {name}
            </TamoButton>
          ))}
        </Sample>
      </SamplePage>
      <TamoPreview ref={preview} />
      <TamoOpenMap ref={map} />
    </View>
  )
}

/**
 * The row direction keeps a picture that is given only a height from being stretched across the
 * full width, as a column would do. The half style lets the two images share their line equally.
 */
const styles = StyleSheet.create({
  half: {flex: 1},
  screen: {flex: 1},
  row: {flexDirection: 'row'},
  thumbnail: {width: 80, height: 80, borderRadius: TOKEN.border_radius_m},
})
