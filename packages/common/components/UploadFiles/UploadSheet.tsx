/*
 * Draws the header, the text field, the buttons for videos and pictures and the list of
 * attachments. It holds no draft: `useAttaching` gets the props and returns the handlers for
 * writing, attaching, removing and confirming, along with the state of the uploads. The wrappers
 * decide where the draft is kept and what a confirmation requires.
 */
import {IconAssets, IconFileAdd} from '@tamo/common/assets/icons'
import {cs} from '@tamo/common/styles'
import {whichPhone} from '@tamo/phone/device'
import {LoadingAnimation} from '@tamo/theme/loading-animation'
import {Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native'
import {SheetHeader} from '../../blocks/SheetHeader'
import {BottomUp, type BottomUpType} from '../BottomUp'
import {Files} from '../Files'
import {Input} from '../Input'
import type {GivenDraft, UploadSheetProps} from './types'
import {type Attaching, useAttaching} from './useAttaching'

type Props<Draft> = UploadSheetProps &
  Attaching<Draft> & {
    type?: BottomUpType
    percent?: number
    placeholder: string
    confirmText: string
    confirmStyle?: StyleProp<TextStyle>
    boxStyle: StyleProp<ViewStyle>
    iconGap?: number
  }

/** What both upload sheets draw. */
export function UploadSheet<Draft extends GivenDraft>(props: Props<Draft>) {
  const {show, title, draft, onClose, fileShow, asetsShow, type, percent, placeholder, confirmText} = props
  // `running` only puts a count beside the buttons and leaves the sheet usable, while `covered`
  // lays a view over it that catches the presses.
  const {running, covered, attach, write, remove, confirm} = useAttaching(props)
  // A caller's `type` wins over the choice by phone. `draft` may be missing while the sheet is
  // closed, hence the fallbacks to an empty text and an empty list. The buttons disappear only on
  // an explicit false, so leaving out `fileShow` and `asetsShow` shows both.
  return (
    <BottomUp
      isVisible={show}
      onBackdropPress={() => onClose?.()}
      percent={percent}
      type={type || (whichPhone() === 'ios' ? 'view' : 'modal')}
    >
      <SheetHeader
        title={title}
        titleStyle={cs.fz16}
        confirmText={confirmText}
        confirmStyle={props.confirmStyle}
        onCancel={() => onClose?.()}
        onConfirm={confirmText ? confirm : undefined}
      />
      <View style={[cs.bgInput, styles.box, props.boxStyle]}>
        <Input
          multiline
          autoFocus
          value={draft?.memo ?? ''}
          onChangeText={write}
          placeholder={placeholder}
          containerStyle={styles.field}
          inputStyle={styles.text}
        />
        <View style={[styles.tools, {gap: props.iconGap}]}>
          <Text style={[cs.f1, cs.second, cs.fz12]} numberOfLines={1} aria-live="polite">
            {running ? `正在上传${running}个附件…` : ''}
          </Text>
          {fileShow === false ? null : (
            <Pressable role="button" aria-label="添加视频" style={styles.tool} onPress={() => attach('video')}>
              <IconFileAdd size={20} />
            </Pressable>
          )}
          {asetsShow === false ? null : (
            <Pressable role="button" aria-label="添加图片" style={styles.tool} onPress={() => attach('photo')}>
              <IconAssets size={20} />
            </Pressable>
          )}
        </View>
      </View>
      <View style={cs.f1}>
        <Files title="附件信息" data={draft?.urls ?? []} onDelete={remove} />
      </View>
      {covered ? (
        <View style={styles.cover}>
          <LoadingAnimation />
        </View>
      ) : null}
    </BottomUp>
  )
}

/**
 * Of the box's 110, the padding takes 12 and the tools 36, which leaves 62 for the text. The cover
 * is positioned absolutely, so its coming and going doesn't move the content.
 */
const styles = StyleSheet.create({
  box: {height: 110, paddingTop: 12, paddingHorizontal: 10},
  field: {flex: 1, alignItems: 'stretch'},
  text: {paddingVertical: 0},
  tools: {height: 36, flexDirection: 'row', alignItems: 'center'},
  tool: {width: 36, height: 36, alignItems: 'center', justifyContent: 'center'},
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 99,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'rgba(0,0,0,.15)',
  },
})
