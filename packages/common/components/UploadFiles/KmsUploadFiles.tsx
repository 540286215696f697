/*
 * Puts a private copy of the draft behind `UploadSheet`. Typing, attaching and removing change the
 * copy alone, and a confirmation that finds a text or an attachment hands it to `onEdit` and then
 * to `onConfirm`.
 */
import {uploadToast} from '@tamo/core/uploads/uploadToast'
import {useLayoutEffect, useState} from 'react'
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import type {BottomUpType} from '../BottomUp'
import type {AttachmentDraft, GivenDraft, UploadSheetProps} from './types'
import {UploadSheet} from './UploadSheet'

type KmsUploadFilesProps<Draft> = UploadSheetProps & {
  data?: Draft | null
  onEdit: (draft: Draft) => void
  onConfirm: (draft: Draft) => void
  confirmText?: string
  confirmTextStyle?: StyleProp<TextStyle>
  bottomUpType?: BottomUpType
}

/** A text with attachments. It edits a copy of `data`, which the caller gets only on confirmation. */
export function KmsUploadFiles<Draft extends GivenDraft = AttachmentDraft>({
  data,
  onEdit,
  onConfirm,
  confirmText,
  confirmTextStyle,
  bottomUpType,
  ...sheet
}: KmsUploadFilesProps<Draft>) {
  const [copy, setCopy] = useState({} as Draft)
  // As a text, a new but equal record is no change.
  const given = sheet.show && data ? JSON.stringify(data) : undefined
  // Runs before the screen is painted, so an earlier text doesn't flash up. Closing makes `given`
  // undefined, so even the same record resets the copy at the next opening.
  useLayoutEffect(() => {
    if (given) setCopy(JSON.parse(given))
  }, [given])

  // The text isn't trimmed: a single blank is enough to confirm.
  function confirm() {
    if (!copy.memo && !copy.urls?.length) return uploadToast('请输入')
    onEdit(copy)
    onConfirm(copy)
  }

  return (
    <UploadSheet
      {...sheet}
      draft={copy}
      onChange={setCopy}
      onConfirm={confirm}
      type={bottomUpType}
      placeholder="请输入"
      confirmText={confirmText || '发布'}
      confirmStyle={confirmTextStyle}
      boxStyle={styles.box}
    />
  )
}

const styles = StyleSheet.create({box: {borderRadius: 20}})
