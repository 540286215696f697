// `getDocmentTypes` is imported from ./pickerFilters: it brings the pickers along, which a list of files doesn't need.

export * from './kinds'
export {isImageByUrl} from './markable'
export {decodeFileName, encodeFileName, isEncodedFileName} from './names'
export {officeTypes, suffixes} from './table'
