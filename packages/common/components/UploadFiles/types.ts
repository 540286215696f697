/** Whatever else the caller's record holds is carried along. */
export type AttachmentDraft = {memo?: string; urls?: string[]}

/** The same as services write it. */
export type GivenDraft = {memo?: string | null; urls?: string[] | null}

export type UploadSheetProps = {
  show?: boolean
  title?: string
  onClose?: () => void
  /** The icon that picks a video. */
  fileShow?: boolean
  /** The icon that picks pictures. */
  asetsShow?: boolean
}
