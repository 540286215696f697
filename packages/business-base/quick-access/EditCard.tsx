/*
 * Frames any content with a title row and a button that turns the shared edit mode on or off. The
 * flag lives in the workbench store, so the content reacts to it by reading the store itself and
 * gets nothing passed from here. The card's measured height goes to the caller, if it asked for
 * it.
 */
import {useWorkbenchStore} from '@tamo/core/stores'
import {emit} from '@tamo/phone/events'
import {TamoButton} from '@tamo/tamo/button'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {TamoText} from '@tamo/tamo/text'
import {colors, normalize, TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native'

export type EditCardProps = {
  title: string
  subTitle?: string
  /**
   * Called while the card renders, so it runs again each time edit mode flips.
   */
  content(): ReactNode
  /** Its pencil leads to the workbench, where there is something to add. */
  readonly?: boolean
  /** Hears the card's height. */
  callBack?(height: number): void
  /**
   * Applied after the card's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>
}

/** A card that switches edit mode, which is one for all cards and cells. */
export function EditCard({title, subTitle = '', content, readonly, callBack, style}: EditCardProps) {
  const isEdit = useWorkbenchStore(state => state.isEdit)
  // The setter is read without subscribing; isEdit is what has to redraw the card.
  const {setIsEdit} = useWorkbenchStore.getState()

  function edit() {
    // Edit mode is set in either case; the event is an extra for the readonly card.
    if (readonly) emit('jumpStaging')
    setIsEdit(true)
  }

  return (
    <View style={[styles.card, style]} onLayout={({nativeEvent}) => callBack?.(nativeEvent.layout.height)}>
      <View style={styles.header}>
        <TamoText font_size_5 semiBold>
          {title}
        </TamoText>
        <TamoText font_size_2 grey_45 numberOfLines={1} style={styles.subTitle}>
          {subTitle}
        </TamoText>
        {isEdit ? (
          // Every change was saved when it was made.
          <TamoButton type="primary" size="xs" hitSlop={8} onPress={() => setIsEdit(false)}>
            保存
          </TamoButton>
        ) : (
          <TouchableOpacity accessibilityRole="button" aria-label={`编辑${title}`} hitSlop={12} onPress={edit}>
            <TamoIconfontNew aria-hidden name="bianji" size={20} color={TOKEN.grey_10} />
          </TouchableOpacity>
        )}
      </View>
      {content()}
    </View>
  )
}

/**
 * The subtitle is laid out even when empty, since its flex fills the row and holds the button at
 * the right edge.
 */
const styles = StyleSheet.create({
  card: {borderRadius: 8, backgroundColor: colors.white, overflow: 'hidden'},
  header: {
    minHeight: normalize(46),
    flexDirection: 'row',
    alignItems: 'center',
    gap: TOKEN.space_2,
    paddingHorizontal: TOKEN.space_3,
  },
  subTitle: {flex: 1},
})
