import type {Section} from './types'

export const files = (origin: string): Section => ({
  title: '扫码、上传与预览',
  samples: [
    ['uploadImage', {mediaType: 'photo'}],
    ['uploadFiles', {suffix: ['pdf', 'docx']}],
    ['uploadMixFiles', {mediaType: 'any'}],
    ['preview', {type: 'image', url: `${origin}/test-page/picture.png`}],
    ['closeOpenMap'],
  ],
})
