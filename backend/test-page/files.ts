import type {Section} from './types'

export const files = (origin: string): Section => ({
  title: '扫码、上传与预览',
  samples: [['scanCode'], ['preview', {type: 'image', url: `${origin}/test-page/picture.png`}], ['closeOpenMap']],
})
