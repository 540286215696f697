import type {TextStyle} from 'react-native'

/** That of the content. A text of many lines can scroll, too. */
export const leastHeight = ({height, minHeight}: TextStyle = {}, multiline = false) =>
  multiline && Number(height) > Math.ceil(Number(minHeight)) ? minHeight : 'auto'
