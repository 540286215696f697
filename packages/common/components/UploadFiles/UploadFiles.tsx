import {uploadToast} from '@tamo/core/uploads/uploadToast'
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import type {AttachmentDraft, GivenDraft, UploadSheetProps} from './types'
import {UploadSheet} from './UploadSheet'

type UploadFilesProps<Draft> = UploadSheetProps & {
  /** A closed sheet needs none. */
  data?: Draft | null
  onEdit: (draft: Draft) => void
  onConfirm: () => void
  rightTitle?: string
  rightTitleStyle?: StyleProp<TextStyle>
  percent?: number
  /** What the person is asked to write. */
  tipItemName?: string
  /** False lets an empty draft pass. */
  isEmpty?: boolean
}

/** A text with attachments. It keeps nothing: every change goes to the caller at once. */
export function UploadFiles<Draft extends GivenDraft = AttachmentDraft>({
  data,
  onEdit,
  onConfirm,
  rightTitle = '发布',
  rightTitleStyle,
  tipItemName,
  isEmpty = true,
  ...sheet
}: UploadFilesProps<Draft>) {
  const request = `请输入${tipItemName || '日志'}`
  return (
    <UploadSheet
      {...sheet}
      draft={data as Draft}
      onChange={onEdit}
      onConfirm={() => (!isEmpty || data?.memo?.trim() || data?.urls?.length ? onConfirm() : uploadToast(request))}
      placeholder={request}
      confirmText={rightTitle}
      confirmStyle={rightTitleStyle}
      boxStyle={styles.box}
      iconGap={16}
    />
  )
}

const styles = StyleSheet.create({box: {borderRadius: 8}})
