// Made by `npx tsx scripts/artwork`. To change a drawing, map its name anew in scripts/artwork/icons.ts.
import {icon} from './icon'
import {
  arrowsLeftRightPath,
  boltPath,
  caretDownFillPath,
  caretLeftPath,
  caretRightPath,
  caretUpFillPath,
  chartBarPath,
  chartLinePath,
  checkBold056Path,
  checkPath,
  clipboardTextFillPath,
  clipboardTextPath,
  clockPath,
  cloudHighPath,
  cloudLowPath,
  cloudSolidPath,
  coinsPath,
  copySimplePath,
  creditCardPath,
  databasePath,
  disc118Path,
  dropsAsidePath,
  dropsHeavyPath,
  dropsLightPath,
  eyeClosedPath,
  eyePath,
  fogLinesPath,
  folderPath,
  gearSixPath,
  headingPath,
  headsetPath,
  imagePath,
  mapPinnedPath,
  mapPinPath,
  markLei074Path,
  packagePath,
  pencilSimplePath,
  plusCirclePath,
  plusPath,
  prohibitPath,
  questionMark066CirclePath,
  ringPath,
  sandDotsPath,
  snowHeavyPath,
  snowLightPath,
  starPath,
  storeDoorPath,
  storefrontPath,
  sunBehindPath,
  sunFillPath,
  tilePath,
  windCurvePath,
  yuanBillPath,
  yuanCoinPath,
} from './paths'

/**
 * The pure mark tells a bundler that the call has no side effects, so an icon that nothing imports
 * can be dropped along with its path. That holds only while `icon` does nothing but build its
 * result. A bare path, as here, names no colour; a list names one for each layer.
 */
export const iconStore = /* @__PURE__ */ icon(storefrontPath)
export const iconAdd = /* @__PURE__ */ icon(plusPath)
export const iconStar = /* @__PURE__ */ icon(starPath)
export const iconCopy = /* @__PURE__ */ icon(copySimplePath)
/**
 * A dark disc with a white ring and a white tick. Both white shapes need the disc behind them: on
 * a white page they would vanish without it.
 */
export const iconCheckRight = /* @__PURE__ */ icon([
  [disc118Path, '#1D2129', 0],
  [ringPath, '#FFFFFF'],
  [checkBold056Path, '#FFFFFF'],
])
export const iconDropDown = /* @__PURE__ */ icon(caretDownFillPath)
export const iconHelp = /* @__PURE__ */ icon(questionMark066CirclePath)
export const iconSun = /* @__PURE__ */ icon([[sunFillPath, '#FFC227']])
/**
 * `cloudHighPath` is the cloud of six icons: the three rains, the fog and the two snows. A change
 * to that one path shows in all of them, and what falls from it must still fit below.
 */
export const iconRain = /* @__PURE__ */ icon([
  [cloudHighPath, '#BFDFFF'],
  [dropsHeavyPath, '#448BFF'],
])
export const iconBigRain = /* @__PURE__ */ icon([
  [cloudHighPath, '#BFDFFF'],
  [dropsAsidePath, '#448BFF'],
  [boltPath, '#FFC227'],
])
/**
 * The sun peeps out from behind a cloud of its own shape, `cloudLowPath`, which no other icon here
 * uses. `iconCloudy` has a third shape, so the clouds of the weather icons are not
 * interchangeable.
 */
export const iconCloud = /* @__PURE__ */ icon([
  [sunBehindPath, '#FFC227'],
  [cloudLowPath, '#BFDFFF'],
])
export const iconCloudy = /* @__PURE__ */ icon([[cloudSolidPath, '#BFDFFF']])
export const iconFog = /* @__PURE__ */ icon([
  [cloudHighPath, '#BFDFFF'],
  [fogLinesPath, '#448BFF'],
])
export const iconSand = /* @__PURE__ */ icon([
  [windCurvePath, '#448BFF'],
  [sandDotsPath, '#448BFF'],
])
export const iconSmallRain = /* @__PURE__ */ icon([
  [cloudHighPath, '#BFDFFF'],
  [dropsLightPath, '#448BFF'],
])
export const iconUp = /* @__PURE__ */ icon(caretUpFillPath)
export const iconPoint = /* @__PURE__ */ icon(headingPath)
/**
 * The same drawing as `iconPosition` below; a new path for one leaves the other as it was.
 */
export const iconLocation = /* @__PURE__ */ icon(mapPinPath)
export const iconChecked = /* @__PURE__ */ icon(checkPath)
export const iconShop = /* @__PURE__ */ icon(storeDoorPath)
export const iconSetting = /* @__PURE__ */ icon(gearSixPath)
/**
 * Built like `iconCheckRight`: the white mark shows up only against its red tile.
 */
export const iconClassIcon = /* @__PURE__ */ icon([
  [tilePath, '#F53F3F', 0],
  [markLei074Path, '#FFFFFF'],
])
export const iconArea = /* @__PURE__ */ icon(mapPinnedPath)
/**
 * The outlined clipboard; `iconOrder` has the filled one.
 */
export const iconBusiness = /* @__PURE__ */ icon(clipboardTextPath)
export const iconData = /* @__PURE__ */ icon(databasePath)
export const iconMoney = /* @__PURE__ */ icon(yuanCoinPath)
export const iconCustom = /* @__PURE__ */ icon(headsetPath)
export const iconLeftArrow = /* @__PURE__ */ icon(caretLeftPath)
export const iconRightArrow = /* @__PURE__ */ icon(caretRightPath)
export const iconFee = /* @__PURE__ */ icon(coinsPath)
export const iconEye = /* @__PURE__ */ icon(eyePath)
export const iconPencil = /* @__PURE__ */ icon(pencilSimplePath)
export const iconRefused = /* @__PURE__ */ icon(prohibitPath)
export const iconOrderMoney = /* @__PURE__ */ icon(yuanBillPath)
export const iconTransIcon = /* @__PURE__ */ icon(arrowsLeftRightPath)
export const iconCard = /* @__PURE__ */ icon(creditCardPath)
export const iconTime = /* @__PURE__ */ icon(clockPath)
export const iconEyeClose = /* @__PURE__ */ icon(eyeClosedPath)
export const iconPosition = /* @__PURE__ */ icon(mapPinPath)
export const iconImage = /* @__PURE__ */ icon(imagePath)
export const iconFile = /* @__PURE__ */ icon(folderPath)
export const iconBigSnow = /* @__PURE__ */ icon([
  [cloudHighPath, '#BFDFFF', 0],
  [snowHeavyPath, '#448BFF'],
])
export const iconSmallSnow = /* @__PURE__ */ icon([
  [cloudHighPath, '#BFDFFF'],
  [snowLightPath, '#448BFF'],
])
export const iconGood = /* @__PURE__ */ icon(packagePath)
export const iconOrder = /* @__PURE__ */ icon(clipboardTextFillPath)
/**
 * A list of one layer fixes the colour to white, so this icon needs a coloured ground. `tianjia`
 * in unnamed.ts has the same path without a colour.
 */
export const iconAddOrder = /* @__PURE__ */ icon([[plusCirclePath, '#FFFFFF', 0]])
/**
 * `iconLine` and `iconBar` are also exported by unnamed.ts, with other drawings there. The import
 * path alone decides which one a screen gets.
 */
export const iconLine = /* @__PURE__ */ icon(chartLinePath)
export const iconBar = /* @__PURE__ */ icon(chartBarPath)
