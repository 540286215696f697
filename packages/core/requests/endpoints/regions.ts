import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'

export type Region = {code: string; name?: string; leaf?: boolean}

/** The provinces, or the regions one level below `parent_code`. */
export const findRegions = endpoint<Region[] | null, {parent_code?: string}>(ErpHttp, '/erp-mdm/qel.erp.region.find')
