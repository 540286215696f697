import {sourceOf} from '@tamo/common/assets/sourceOf'
import {dayjs} from '@tamo/core/dates'
import {useMemo} from 'react'
import {type ImageSourcePropType, StyleSheet} from 'react-native'
import {TamoTag} from '../../widgets/TamoTag'

export type TileProps = {
  text?: string | null
  /** A text is an address. */
  image?: ImageSourcePropType | string | null
  route?: string
  onPress?(route: string): void
  /** For 30 days from then on the tile is marked as new. */
  createTime?: string | number | Date | null
  /** Whether the application is in the list that is edited. */
  operation?: boolean
  /** Gives the tile its look for editing. */
  onOperation?(operation: boolean): void
}

export const pictureOf = (image: TileProps['image']) =>
  typeof image === 'string' ? sourceOf(image) : (image ?? undefined)

const NEW_FOR_DAYS = 30

export const useIsNew = (createTime: TileProps['createTime']) =>
  useMemo(() => Boolean(createTime) && dayjs().diff(createTime, 'day') <= NEW_FOR_DAYS, [createTime])

export function NewTag({createTime}: Pick<TileProps, 'createTime'>) {
  return useIsNew(createTime) ? <TamoTag tagStyle={tileStyles.tag} textStyle={tileStyles.tagText} /> : null
}

export const tileStyles = StyleSheet.create({
  box: {alignItems: 'center', paddingVertical: 10},
  edited: {borderWidth: 1, borderStyle: 'dashed', borderColor: '#C7C7C7'},
  content: {minWidth: 56, maxWidth: '100%', alignItems: 'center'},
  tag: {position: 'absolute', top: -10, right: -10, zIndex: 999},
  tagText: {fontStyle: 'italic'},
})
