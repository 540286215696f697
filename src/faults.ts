import {endsOverlay} from '@tamo/core/requests'
import {crashReporter} from '@tamo/phone/crash-reporter'
import {emit, on} from '@tamo/phone/events'

on('fault', error => {
  crashReporter.noteFault(error)
  // Whoever has failed may have locked the app, and can't unlock it any more. A request ends its own overlay.
  if (!endsOverlay()) emit('loadingOverlay', false)
})
