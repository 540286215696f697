/*
 * Opens the share sheet through `systemWindows`, so `isOpen` is true until the sheet answers.
 */
import {Share} from 'react-native'
import {systemWindows} from '../system-windows'
import type {ShareText} from './types'

export const shareText: ShareText = message => systemWindows.open(() => Share.share({message}), 'gone')
