/*
 * Lists the FSMS tiles in a single group, whose appType holds for all of them.
 */
import {type MenuGroup, tile} from '../menu'
import {FsmsRouteKeys} from '../names'

/**
 * The permission path can differ from the label: 管理制度 asks for 食品安全管理制度, and 仓库巡检 for 仓库巡检管理.
 * 仓库商品抽检 asks for the path ending in (新), while the SCM tile 商品抽检 asks for the one without it, so
 * the two are granted separately.
 */
export const fsms: MenuGroup[] = [
  {
    moduleName: '业务',
    appType: 'FSMS',
    entries: [
      tile(FsmsRouteKeys.GovernmentCheck, '政府抽检', 'governmentCheck', ['政府抽检', '查询']),
      tile(FsmsRouteKeys.QualityReporting, '质量提报', 'qualityReporting', ['质量提报', '查询']),
      tile(FsmsRouteKeys.FoodSafety, '食品安全员', 'foodSafety', ['食品安全员', '查询']),
      tile(FsmsRouteKeys.FoodSafetyManagement, '管理制度', 'foodSafetyManagement', ['食品安全管理制度', '查询']),
      tile(FsmsRouteKeys.FoodSafetyCheck, '食品安全自查', 'foodSafetyCheck', ['食品安全自查', '查询']),
      tile(FsmsRouteKeys.PestManagement, '虫害管理', 'pestManagement', ['虫害管理', '查询']),
      tile(FsmsRouteKeys.CustomerManagement, '客诉管理', 'customerManagement', ['客诉管理', '查询']),
      tile(FsmsRouteKeys.WarehouseInspection, '仓库巡检', 'ckxj', ['仓库巡检管理', '查询']),
      tile(FsmsRouteKeys.StoreOpeningCertificate, '开店证件', 'kdzj', ['开店证件管理', '查询']),
      tile(FsmsRouteKeys.ProductTraceability, '商品溯源', 'suyuan', ['商品溯源', '查询']),
      tile(FsmsRouteKeys.StoreHouseFsmsnew, '仓库商品抽检', 'storeHouse', ['仓库商品抽检(新)', '查询']),
    ],
  },
]
