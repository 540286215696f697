import {links} from '@tamo/phone/links'
import type {ReactNode} from 'react'
import {Image, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native'
import {getFileIconPath} from './fileIcon'

type FilesProps = {
  /** The addresses of the attachments. */
  data?: string[]
  /** Draws the name in the row of that index. */
  nameComponent?: (index: number) => ReactNode
  /** Of each row. */
  containerStyle?: StyleProp<ViewStyle>
}

const open = (url: string) => links.open(url).catch(() => console.warn('nothing opens this attachment'))

/** Attachments, a row each; the system opens them. */
export function Files({data, nameComponent, containerStyle}: FilesProps) {
  if (!data) return null
  return (
    <View style={styles.list}>
      {data.filter(Boolean).map((url, index) => (
        <Pressable key={index} role="button" onPress={() => open(url)} style={[styles.row, containerStyle]}>
          <Image source={getFileIconPath(url)} style={styles.icon} />
          <View style={styles.name}>{nameComponent?.(index) ?? <Text style={styles.text}>{url.slice(-20)}</Text>}</View>
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  list: {gap: 8},
  row: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 8,
    borderRadius: 4,
    backgroundColor: '#F2F3F5',
  },
  icon: {width: 28, height: 28, marginRight: 8},
  name: {flex: 1},
  text: {color: '#26272A'},
})
