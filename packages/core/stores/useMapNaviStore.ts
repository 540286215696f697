import {personal} from '@tamo/core/session'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'
import {setters} from './setters'

const fields = {
  visible: false,
  continueTag: false,
  points: [] as unknown[],
  enableEditEndPoint: true,
  customNativeStop: null as unknown,
  cuurentPage: 'addPoint',
  fistPage: '',
  showMiniNavi: false,
  userLocation: {} as Record<string, unknown>,
  routPoints: [] as unknown[],
  routPointTmp: [] as unknown[],
  drivingStrategy: {BMYD: true, BMSF: true, BZGS: false, GSYX: false},
  drivingStrategyNumber: 10,
  audioModle: 0,
  angleOfView: 1,
  drawingModel: 2,
  scaleAdjustment: true,
}

/** Map navigation of the remote applications; the host shows its floating button. */
export const useMapNaviStore = personal(
  create(combine(fields, (set, _, api) => ({...setters(fields, set), resetModel: () => set(api.getInitialState())}))),
)
