export type PickOptions = {
  mediaType?: 'photo' | 'video' | 'any'
  multiple?: boolean
  maxFiles?: number
  /** Pictures only. */
  includeBase64?: boolean
  forceJpg?: boolean
  compressImageMaxWidth?: number
  compressImageQuality?: number
  cropping?: boolean
  cropperChooseText?: string
  cropperCancelText?: string
}

export type PickedMedia = {path: string; mime: string; size: number; filename?: string; data?: string}

export type PickedDocument = {uri: string; name: string; type: string; size: number}

/** Each fails with the `code` "E_PICKER_CANCELLED" when the person backs out. */
export type Pickers = {
  openCamera(options: PickOptions): Promise<PickedMedia[]>
  openPicker(options: PickOptions): Promise<PickedMedia[]>
  /** `types` are filters of `documentTypes`, or MIME types. */
  pickDocuments(options: {types?: string[]; multiple?: boolean}): Promise<PickedDocument[]>
  /** The document picker's own filters, by names such as "images", "video", "pdf" and "allFiles". */
  documentTypes: Record<string, string | undefined>
  /** Android keeps every shot taken here, beyond a sign-out: this removes those older than a week. */
  removeOldShots(): Promise<void>
}
