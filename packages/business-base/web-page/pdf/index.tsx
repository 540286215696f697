/*
 * Shows a PDF over the page: `filePreview` puts the address into state, the returned view draws
 * the sheet from it, and closing empties it again.
 */
import {PdfSheet} from '@tamo/common/blocks/PdfSheet'
import {textIn} from '@tamo/core/utilities'
import {useState} from 'react'
import {fieldsIn} from '../fieldsIn'
import type {PageService} from '../types'

export function usePdfOperations(): PageService {
  const [shown, setShown] = useState('')
  return {
    operations: {
      filePreview(data) {
        const {type, url} = fieldsIn(data)
        if (type === 'pdf') setShown(textIn(url))
      },
    },
    view: <PdfSheet url={shown} onClose={() => setShown('')} />,
  }
}
