// Made by `npx tsx scripts/artwork`. To change a drawing, map its name anew in scripts/artwork/icons.ts.
import {icon} from './icon'
import {
  arrowFatLineUpPath,
  arrowsMergePath,
  buildingOfficePath,
  caretLeftPath,
  chartBarHorizontalPath,
  chartPieSliceFillPath,
  chartPieSlicePath,
  circlesFourFillPath,
  circlesFourPath,
  coinsPath,
  cubePath,
  dotsThreeOutlineFillPath,
  envelopeSimplePath,
  funnelPath,
  houseFillPath,
  housePath,
  layoutPath,
  listBulletsPath,
  lockPath,
  notePencilPath,
  palettePath,
  palletPath,
  paperclipPath,
  plusCirclePath,
  slidersHorizontalPath,
  spinnerGapPath,
  storeDoorPath,
  storefrontFillPath,
  storefrontPath,
  trendUpPath,
  userCircleFillPath,
  userCirclePath,
  xCircleFillPath,
  xPath,
  yuanVaryingPath,
} from './paths'

export const box = /* @__PURE__ */ icon(cubePath)
/**
 * The list fixes this one to grey, while the other icons in this module name no colour.
 */
export const emptyGrey = /* @__PURE__ */ icon([[xCircleFillPath, '#C9CDD4', 0]])
export const iconRight = /* @__PURE__ */ icon(caretLeftPath)
export const iconEmail = /* @__PURE__ */ icon(envelopeSimplePath)
/**
 * second.ts exports an `iconBar` and an `iconLine` too, with upright bars and another line chart.
 * Exporting both modules with a star from one index would make these two names ambiguous, so
 * import them from the module that is meant.
 */
export const iconBar = /* @__PURE__ */ icon(chartBarHorizontalPath)
export const iconLine = /* @__PURE__ */ icon(trendUpPath)
/**
 * The first of four pairs, with application, board and home: the plain name has the outline, the
 * one ending in `Active` the filled form of the same shape. Change both paths together, or the
 * shape will jump when a screen swaps one for the other.
 */
export const iconMine = /* @__PURE__ */ icon(userCirclePath)
export const iconMineActive = /* @__PURE__ */ icon(userCircleFillPath)
export const iconApplication = /* @__PURE__ */ icon(circlesFourPath)
export const iconApplicationActive = /* @__PURE__ */ icon(circlesFourFillPath)
export const iconBoard = /* @__PURE__ */ icon(chartPieSlicePath)
export const iconBoardActive = /* @__PURE__ */ icon(chartPieSliceFillPath)
export const iconHome = /* @__PURE__ */ icon(housePath)
export const iconHomeActive = /* @__PURE__ */ icon(houseFillPath)
export const iconClose = /* @__PURE__ */ icon(xPath)
export const iconLoading = /* @__PURE__ */ icon(spinnerGapPath)
export const pallet = /* @__PURE__ */ icon(palletPath)
export const lock = /* @__PURE__ */ icon(lockPath)
/**
 * Shares `coinsPath` with `iconFee` in second.ts.
 */
export const IconFixedCharge = /* @__PURE__ */ icon(coinsPath)
export const IconVariableCost = /* @__PURE__ */ icon(yuanVaryingPath)
export const shop = /* @__PURE__ */ icon(storeDoorPath)
export const iconHuidaodingbu = /* @__PURE__ */ icon(arrowFatLineUpPath)
/**
 * The outlined storefront, the same path as `iconStore` in second.ts; `dianpu` below is the filled
 * one, and `shop` above is another drawing altogether.
 */
export const mendian = /* @__PURE__ */ icon(storefrontPath)
export const IconShezhiXin = /* @__PURE__ */ icon(slidersHorizontalPath)
export const shaixuan = /* @__PURE__ */ icon(funnelPath)
export const fujian = /* @__PURE__ */ icon(paperclipPath)
export const bianji = /* @__PURE__ */ icon(notePencilPath)
export const tianjia = /* @__PURE__ */ icon(plusCirclePath)
export const dianpu = /* @__PURE__ */ icon(storefrontFillPath)
export const hebing = /* @__PURE__ */ icon(arrowsMergePath)
export const mokuai = /* @__PURE__ */ icon(layoutPath)
export const diandiandian = /* @__PURE__ */ icon(dotsThreeOutlineFillPath)
export const iconJigou = /* @__PURE__ */ icon(buildingOfficePath)
export const iconPifu = /* @__PURE__ */ icon(palettePath)
export const IconOrderList = /* @__PURE__ */ icon(listBulletsPath)
