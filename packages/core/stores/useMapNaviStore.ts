/*
 * Keeps the state of map navigation in one flat store, with setters built from the same `fields`
 * object that gives the starting values.
 */
import {personal} from '@tamo/core/session'
import type {GivenRecord, GivenValue} from '@tamo/theme/entries'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'
import {setters} from './setters'

/**
 * `resetModel` merges the initial state back, these very lists and objects included, so replace
 * them instead of writing into them.
 */
const fields = {
  visible: false,
  continueTag: false,
  points: [] as GivenValue[],
  enableEditEndPoint: true,
  customNativeStop: null as GivenValue,
  cuurentPage: 'addPoint',
  fistPage: '',
  showMiniNavi: false,
  userLocation: {} as GivenRecord,
  routPoints: [] as GivenValue[],
  routPointTmp: [] as GivenValue[],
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
