/*
 * Holds a size limit and a toast and lays both over the settings of each upload it starts. The
 * public upload methods share one private runner, which merges the params, calls the flow of the
 * same name and turns an error into a log entry and an empty list.
 */
import {DEFAULT_MAX_SIZE, TamoUpload, type UploadKitParams} from './flows'

type Toast = (text: string) => void

/** The three flows with one limit and one way to tell the person. They never fail: a failure gives no files. */
export class TamoUploadKit {
  /** In MiB. */
  maxSize: number
  customToast?: Toast

  constructor({maxSize, toast}: {maxSize?: number; toast?: Toast} = {}) {
    // Zero counts as not given.
    this.maxSize = maxSize || DEFAULT_MAX_SIZE
    this.customToast = toast
  }

  setMaxSize(maxSize: number) {
    this.maxSize = maxSize
    return this
  }

  setToast(toast: Toast) {
    this.customToast = toast
    return this
  }

  wrapParams(params: UploadKitParams = {}): UploadKitParams {
    // The kit's values come last, so they win over a `maxSize` or `customToast` in the given
    // settings.
    return {...params, uploadConfig: {...params.uploadConfig, maxSize: this.maxSize, customToast: this.customToast}}
  }

  uploadFiles(params?: UploadKitParams) {
    return this.run('uploadFiles', params)
  }

  uploadImages(params?: UploadKitParams) {
    return this.run('uploadImages', params)
  }

  uploadImagesByCamera(params?: UploadKitParams) {
    return this.run('uploadImagesByCamera', params)
  }

  private async run(flow: keyof typeof TamoUpload, params?: UploadKitParams) {
    try {
      return await TamoUpload[flow](this.wrapParams(params))
    } catch (error) {
      console.error(`${flow} failed`, error)
      return []
    }
  }
}
