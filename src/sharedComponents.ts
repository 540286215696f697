// Remote applications find these by name from the start. Their code is fetched when one is first drawn.
import {later} from '@tamo/core/navigation'
import './globals'

__TAMO_COMPONENT__.SmartTableV2 = later(async () => (await import('@tamo/common/components/SmartTable')).SmartTable)
import {later} from '@tamo/core/navigation'

__TAMO_COMPONENT__.SignatureCanvas = later(() => import('@tamo/common/components/SignatureCanvas').then(m => m.default))
