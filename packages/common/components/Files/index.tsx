import {IconNewArrowDown, IconNewDel} from '@tamo/common/assets/icons'
import {coverStringAndNodeToNode} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import {once} from '@tamo/theme/floating'
import {type ReactNode, useState} from 'react'
import {Image, Pressable, ScrollView, type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native'
import {FileSheet} from '../../blocks/FileSheet'
import {PdfSheet} from '../../blocks/PdfSheet'
import {footerOf, ImagesModal} from '../Images/ImagesModal'
import {getFileIconPath} from './fileIcon'
import {openOutside} from './openOutside'
import {isPicture, type ListedFile, rowsOf, wayToOpen} from './rows'

type FilesProps = {
  /** The addresses of the attachments. */
  data?: string[] | null
  /** Gives the rows and their names, if it has entries; the viewer's pictures are still those of `data`. */
  fileList?: ListedFile[] | null
  /** Set to anything: the list has its heading. */
  title?: unknown
  /** The list is the caller's to change. */
  onDelete?: (index: number, url: string) => void
  /** Draws the name of the entry at that index. */
  nameComponent?: (index: number) => ReactNode
  /** Of each row. */
  containerStyle?: StyleProp<ViewStyle>
  foldable?: boolean
  /** The rows that a folded list shows. */
  foldableNum?: number
}

/** Attachments, a row each. The app shows videos, PDFs and pictures; the system opens the rest. */
export function Files({
  data,
  fileList,
  title,
  onDelete,
  nameComponent,
  containerStyle,
  foldable = false,
  foldableNum = 3,
}: FilesProps) {
  const [folded, setFolded] = useState(true)
  const [opened, setOpened] = useState<string>()
  if (!data) return null

  const rows = rowsOf(data, fileList)
  const more = foldable ? rows.length - foldableNum : 0
  const open = (url: string) => (wayToOpen(url) === 'system' ? openOutside(url) : setOpened(url))

  return (
    <>
      {opened ? <Opened url={opened} data={data} onClose={() => setOpened(undefined)} /> : null}
      {title && data.length ? <Text style={styles.heading}>附件信息</Text> : null}
      <ScrollView
        style={styles.list}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        // An iPhone's lies over the later ones.
        keyboardDismissMode="on-drag"
      >
        {(foldable && folded ? rows.slice(0, foldableNum) : rows).map(({index, url, name}, place) => (
          // No button itself: it holds two.
          <Pressable
            // Where one is removed, the finger must not find the next behind the same button.
            key={`${index} ${url}`}
            accessible={false}
            tabIndex={-1}
            style={[styles.row, place > 0 && styles.below, containerStyle]}
            onPress={() => open(url)}
          >
            <Image source={getFileIconPath(url)} style={styles.icon} />
            <Pressable role="button" style={styles.name} onPress={() => open(url)}>
              {coverStringAndNodeToNode(nameComponent?.(index), styles.text, 1) ?? (
                <Text style={styles.text} numberOfLines={1} ellipsizeMode="middle">
                  {name}
                </Text>
              )}
            </Pressable>
            {onDelete ? (
              <Pressable
                role="button"
                aria-label={`删除 ${name}`}
                style={styles.delete}
                onPress={once(() => onDelete(index, url))}
              >
                <IconNewDel size={18} color={colors.second} />
              </Pressable>
            ) : null}
          </Pressable>
        ))}
        {more > 0 && (
          <Pressable
            role="button"
            aria-expanded={!folded}
            hitSlop={8}
            style={styles.fold}
            onPress={() => setFolded(!folded)}
          >
            <Text style={styles.link}>{folded ? `展开其余${more}个附件` : '收起'}</Text>
            {folded && <IconNewArrowDown size={14} color={blue} />}
          </Pressable>
        )}
      </ScrollView>
    </>
  )
}

function Opened({url, data, onClose}: {url: string; data: string[]; onClose(): void}) {
  const way = wayToOpen(url)
  if (way === 'video') return <FileSheet url={url} onClose={onClose} />
  if (way === 'pdf') return <PdfSheet url={url} onClose={onClose} />
  const pictures = data.includes(url) ? data.filter(isPicture) : [url]
  return (
    <ImagesModal
      visible
      images={pictures.map(uri => ({uri}))}
      imageIndex={pictures.indexOf(url)}
      onRequestClose={onClose}
      FooterComponent={footerOf(pictures.length)}
    />
  )
}

const blue = 'rgba(26, 106, 255, 1)'

const styles = StyleSheet.create({
  heading: {marginLeft: 20, marginTop: 14, marginBottom: 8, color: colors.second, fontSize: 12},
  list: {flexGrow: 0},
  row: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 8,
    borderRadius: 4,
    backgroundColor: '#F2F3F5',
  },
  below: {marginTop: 8},
  icon: {width: 28, height: 28, marginRight: 8},
  name: {flex: 1},
  text: {color: '#26272A'},
  // As high as the row, so that a finger doesn't open the file instead.
  delete: {marginVertical: -8, marginRight: -8, padding: 13},
  fold: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginTop: 12},
  link: {marginRight: 8, color: blue, fontSize: 13},
})
