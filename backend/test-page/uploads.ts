/*
 * Builds the upload buttons, varying source, media type, file suffixes, size limit and target.
 * Samples without `uploadUrl` leave the target to the receiver.
 */
import type {Section} from './types'

const storage = '/sms/qel.sms.file.upload'
/**
 * Spread into two samples, so both ask for a watermark with the same store name.
 */
const marked = {watermark: true, store_name: '深圳南山科技园店'}

/**
 * The size limit of 1048576 is 1024 × 1024, the 1M of its note.
 */
export const uploads = (): Section => ({
  title: '上传',
  samples: [
    ['uploadImage', {mediaType: 'photo', multiple: true, needSave: true}],
    ['uploadImage', {mediaType: 'photo', ...marked}, '水印'],
    ['uploadImage', {onlyCamera: true, uploadUrl: storage, ...marked}, '只拍照'],
    ['uploadImage', {mediaType: 'video', uploadUrl: storage, multiple: true}, '视频'],
    ['uploadImage', {cameraPick: true, multiple: true, maxSize: 1048576}, '最大 1M'],
    ['uploadImage', {cameraPick: true, series: true, needSave: true}, '连拍'],
    ['uploadFiles', {mediaType: 'photo', suffix: ['pdf', 'docx']}],
    ['uploadFiles', {mediaType: 'any', uploadUrl: storage}, '不限类型'],
    ['uploadMixFiles', {mediaType: 'any', suffix: ['jpg', 'png', 'mp4', 'mov', 'pdf'], config: {multiple: true}}],
    ['uploadMixFiles', {suffix: ['pdf', 'docx']}, '只要文档'],
  ],
})
