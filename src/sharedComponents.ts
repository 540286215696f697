import {LaterSignatureCanvas} from '@tamo/common/components/SignatureCanvas/LaterSignatureCanvas'
import {later} from '@tamo/core/navigation'
import './globals'

// Remote applications find these by name from the start. Their code is fetched when one is first drawn.
__TAMO_COMPONENT__.SmartTableV2 = later(async () => (await import('@tamo/common/components/SmartTable')).SmartTable)
__TAMO_COMPONENT__.SignatureCanvas = LaterSignatureCanvas
__TAMO_COMPONENT__.TamoUploadImage = later(
  async () => (await import('@tamo/common/components/TamoUploadImage')).TamoUploadImage,
)
__TAMO_COMPONENT__.HelpPage = later(async () => (await import('@tamo/business-base/screens/settings/help')).HelpPage)
__TAMO_COMPONENT__.WebViewPage = later(async () => (await import('@tamo/business-base/web-page')).WebViewPage)
