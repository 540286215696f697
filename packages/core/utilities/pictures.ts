import {textIn} from './fromOutside'

/** The address of one of the pictures of goods, whose record holds them as a text with commas. */
export const formatImages = (pics: unknown, index: number) => textIn(pics).split(',')[index]?.trim() ?? ''
