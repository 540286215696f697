/*
 * Walks the region tree one step per call, with `leaf` telling whether another step is possible.
 */
import {ok, refuse, type Service} from './http'
import type {Identity} from './identity'
import {type Region, regions} from './seed/regions'

/**
 * Flattens all depths, so a parent code can belong to any level. A region without children yields
 * an empty list, not the refusal.
 */
const within = (level: Region[]): Region[] => level.flatMap(region => [region, ...within(region.children)])

/** One level at a time: the provinces, or what lies in `parent_code`. */
export const createRegions = ({guarded}: Identity): Service =>
  guarded({
    '/erp-mdm/qel.erp.region.find'({body: {parent_code}}) {
      const level = parent_code ? within(regions).find(({code}) => code === parent_code)?.children : regions
      if (!level) return refuse(500, '地区不存在')
      return ok(level.map(({code, name, children}) => ({code, name, leaf: !children.length})))
    },
  })
