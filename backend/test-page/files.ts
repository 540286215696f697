/*
 * Gives one section of sample calls, each a method with optional data.
 */
import type {Section} from './types'

export const files = (): Section => ({
  title: '扫码、上传与预览',
  samples: [
    ['scanCode'],
    ['uploadImage', {mediaType: 'photo'}],
    ['uploadFiles', {suffix: ['pdf', 'docx']}],
    ['uploadMixFiles', {mediaType: 'any'}],
  ],
})
