// Made by `npx tsx scripts/artwork`. To change a drawing, map its name anew in scripts/artwork/icons.ts.
import {icon} from './icon'
import {
  arrowArcLeftPath,
  arrowCircleRightPath,
  arrowCircleUpPath,
  arrowClockwisePath,
  arrowCounterClockwisePath,
  arrowLineDownPath,
  arrowLineUpPath,
  arrowRightPath,
  arrowsClockwisePath,
  arrowsDownUpPath,
  arrowsOutCardinalPath,
  arrowUpPath,
  arrowUUpLeftPath,
  avatarFacePath,
  avatarLongHairPath,
  avatarShortHairPath,
  avatarShouldersPath,
  bellPath,
  bellRingingPath,
  binocularsPath,
  bookmarkSimpleFillPath,
  broomPath,
  cameraPath,
  caretDownFillPath,
  caretDownPath,
  caretLeftPath,
  caretRightPath,
  caretUpFillPath,
  caretUpPath,
  certificatePath,
  chartBarFillPath,
  chartBarPath,
  chartLineUpPath,
  chatCenteredTextPath,
  chatCircleDotsPath,
  chatDotsFill056Path,
  chatTextPath,
  checkBold048Path,
  checkBold062Path,
  checkBoldPath,
  checkCircleFillPath,
  checkCirclePath,
  checkPath,
  checkSquareFillPath,
  checkSquarePath,
  checksPath,
  circlePath,
  clockCounterClockwisePath,
  clockPath,
  clockUserFillPath,
  clockUserPath,
  cloudHighPath,
  cloudLowPath,
  cloudSolidPath,
  copyPath,
  cranePath,
  disc076Path,
  disc118Path,
  discPath,
  doorOpenPath,
  dotsSixVerticalBoldPath,
  dotsThreeBoldPath,
  dropsHeavyPath,
  dropsLightPath,
  eraserPath,
  eyeClosedPath,
  eyePath,
  filePlusPath,
  fileTextFillPath,
  fileTextPath,
  floppyDiskPath,
  flowArrowPath,
  funnelPath,
  funnelSimplePath,
  gearFinePath,
  gearPath,
  gearSixPath,
  gpsFixPath,
  handshakePath,
  headsetPath,
  hourglassMediumPath,
  imagePath,
  imagesPath,
  infoFillPath,
  infoPath,
  keyPath,
  listPlusPath,
  lockKeyPath,
  magnifyingGlassPath,
  mapPinAreaPath,
  mapPinLinePath,
  mapPinSimplePath,
  megaphoneSimplePath,
  minusCircleFillPath,
  minusCirclePath,
  minusPath,
  minusSquareFillPath,
  notePath,
  packageBackPath,
  packageNonePath,
  packagePath,
  packageShortPath,
  paperPlaneTiltPath,
  pencilSimpleFillPath,
  pencilSimpleLinePath,
  pencilSimplePath,
  phonePath,
  playCirclePath,
  plusCircleFillPath,
  plusCirclePath,
  plusPath,
  plusSquarePath,
  pushPinPath,
  questionFillPath,
  questionPath,
  receiptPath,
  repeatPath,
  scanLinePath,
  shareNetworkPath,
  shieldCheckPath,
  shoppingCartPath,
  slashFallingPath,
  slashRisingPath,
  sleetPath,
  snowHeavyPath,
  snowLightPath,
  squarePath,
  squaresFourPath,
  stackPath,
  stampPath,
  starPath,
  storeAllPath,
  storefrontFillPath,
  storefrontPath,
  storePenPath,
  storeSwapPath,
  sunBehindPath,
  sunFillPath,
  swapPath,
  tagFillPath,
  tagPath,
  timerPath,
  trashPath,
  trashSimplePath,
  treeStructurePath,
  truckPath,
  uploadSimplePath,
  userCircleGearFillPath,
  userCircleGearPath,
  userPath,
  userPlusPath,
  userSwitchPath,
  walletPath,
  warningPath,
  wrenchPath,
  xBold056Path,
  xCircleFillPath,
  xCirclePath,
  xPath,
} from './paths'

/**
 * A bare path becomes one part in the text colour with slot 0. `color="red"` paints it red, a list
 * gives its first entry, and null, empty text or an empty first entry leaves the text colour. The
 * mark before the call tells a bundler that it may drop the drawing when nobody imports it;
 * without the mark the call could count as a side effect and stay.
 */
export const IconAccount = /* @__PURE__ */ icon(userPath)
/**
 * The filled one among the plus drawings: `IconAddOutline` has an outlined circle, `IconNewAdd` a
 * square and `IconPlus` no frame.
 */
export const IconAdd = /* @__PURE__ */ icon(plusCircleFillPath)
export const IconAddOrder = /* @__PURE__ */ icon(listPlusPath)
export const IconAddOutline = /* @__PURE__ */ icon(plusCirclePath)
export const IconAddSeal = /* @__PURE__ */ icon(stampPath)
export const IconAll = /* @__PURE__ */ icon(squaresFourPath)
export const IconAnalyze = /* @__PURE__ */ icon(chartLineUpPath)
/**
 * Shares its path with `Iconleft`, so an edit to `caretRightPath` shows in both.
 */
export const IconArrowRightNew = /* @__PURE__ */ icon(caretRightPath)
export const IconArrowUp = /* @__PURE__ */ icon(caretUpPath)
export const IconAssets = /* @__PURE__ */ icon(imagePath)
export const IconAttendanceApply = /* @__PURE__ */ icon(fileTextPath)
/**
 * Differs from `IconAttendanceApply` in the path alone, as the other `Active` icons do from their
 * partners. Both start in the text colour, so a caller who wants the active one tinted has to pass
 * `color`.
 */
export const IconAttendanceApplyActive = /* @__PURE__ */ icon(fileTextFillPath)
export const IconAttendanceClockIn = /* @__PURE__ */ icon(clockUserPath)
export const IconAttendanceClockInActive = /* @__PURE__ */ icon(clockUserFillPath)
export const IconAttendanceSetting = /* @__PURE__ */ icon(userCircleGearPath)
export const IconAttendanceSettingActive = /* @__PURE__ */ icon(userCircleGearFillPath)
export const IconAttendanceStatistic = /* @__PURE__ */ icon(chartBarPath)
export const IconAttendanceStatisticActive = /* @__PURE__ */ icon(chartBarFillPath)
export const IconBack = /* @__PURE__ */ icon(caretLeftPath)
export const IconBackStep = /* @__PURE__ */ icon(arrowUUpLeftPath)
export const IconBell = /* @__PURE__ */ icon(bellPath)
export const IconBuildIcon = /* @__PURE__ */ icon(cranePath)
export const IconCamera = /* @__PURE__ */ icon(cameraPath)
export const IconChangeAccount = /* @__PURE__ */ icon(userSwitchPath)
export const IconChangeStore = /* @__PURE__ */ icon(storeSwapPath)
/**
 * The pale disc has no slot and stays as it is; `color` reaches the tick alone. The disc has to
 * come first, since later parts are drawn over earlier ones. A path is also the React key of its
 * part, so the same path must not occur twice in one drawing.
 */
export const IconCheckCircleBg = /* @__PURE__ */ icon([
  [discPath, '#E8FFE9'],
  [checkBold062Path, '#00B42B', 0],
])
/**
 * Written as a part rather than a bare path so that it starts out blue. Slot 0 still lets a caller
 * replace the blue.
 */
export const IconCheckMutipleFull = /* @__PURE__ */ icon([[checkSquareFillPath, '#1A6AFF', 0]])
export const IconCheckMutipleHalf = /* @__PURE__ */ icon([[minusSquareFillPath, '#1A6AFF', 0]])
/**
 * A bare path, so the empty box starts in the text colour while the full and half ones start blue.
 * One `color` passed to all three makes them match.
 */
export const IconCheckMutipleNull = /* @__PURE__ */ icon(squarePath)
export const IconCheckbox = /* @__PURE__ */ icon(checkSquarePath)
export const IconChecked = /* @__PURE__ */ icon(checkPath)
/**
 * From back to front: white disc, blue disc, white tick. What the first disc shows past the second
 * makes the border. The blue disc alone has a slot, so `color="red"` gives a red disc with border
 * and tick still white.
 */
export const IconCheckedFillWhiteBorder = /* @__PURE__ */ icon([
  [disc118Path, '#FFFFFF'],
  [discPath, '#1A6AFF', 0],
  [checkBold062Path, '#FFFFFF'],
])
/**
 * Same path and colour as `IconNewChecked`. `IconSolidChecked` and `IconSuccess` use the path too,
 * but start in the text colour and in green.
 */
export const IconCheckedFull = /* @__PURE__ */ icon([[checkCircleFillPath, '#1A6AFF', 0]])
export const IconChexiao = /* @__PURE__ */ icon(arrowCounterClockwisePath)
export const IconCircleCheckedOutline = /* @__PURE__ */ icon(checkCirclePath)
export const IconClean = /* @__PURE__ */ icon(broomPath)
export const IconClock = /* @__PURE__ */ icon(clockPath)
/**
 * Built like `IconCheckCircleBg`: `color` changes the cross and leaves the pale disc.
 */
export const IconCloseCircleBg = /* @__PURE__ */ icon([
  [discPath, '#FFECE8'],
  [xBold056Path, '#F53F3F', 0],
])
export const IconCloseModel = /* @__PURE__ */ icon(xCirclePath)
/**
 * The test ties this to the `IconFont` name `close`, so the two have to change together.
 */
export const IconClosed = /* @__PURE__ */ icon(xPath)
export const IconCode = /* @__PURE__ */ icon(shieldCheckPath)
export const IconCollaborative = /* @__PURE__ */ icon(handshakePath)
export const IconCollect = /* @__PURE__ */ icon(starPath)
export const IconCompetitor = /* @__PURE__ */ icon(binocularsPath)
export const IconConfirm = /* @__PURE__ */ icon(checksPath)
export const IconCopy = /* @__PURE__ */ icon(copyPath)
export const IconCuiBan = /* @__PURE__ */ icon(bellRingingPath)
export const IconDelivery = /* @__PURE__ */ icon(truckPath)
export const IconDownFilled = /* @__PURE__ */ icon(caretDownFillPath)
export const IconDragSoft = /* @__PURE__ */ icon(dotsSixVerticalBoldPath)
/**
 * `IconNewArrowDown` has the same path. The filled caret is `IconDownFilled`, which `sanjiaoxiala`
 * repeats.
 */
export const IconDropdown = /* @__PURE__ */ icon(caretDownPath)
export const IconEditFilled = /* @__PURE__ */ icon(pencilSimpleFillPath)
export const IconEditLine = /* @__PURE__ */ icon(pencilSimpleLinePath)
/**
 * Each part has a slot of its own, numbered from back to front. A list such as ['#cfd2d7']
 * recolours the disc and leaves both slashes white, as slots 1 and 2 find no entry. A single text
 * fills all three slots, so with `color="red"` the slashes no longer stand out from the disc.
 */
export const IconEmpty = /* @__PURE__ */ icon([
  [discPath, '#C9CDD4', 0],
  [slashRisingPath, '#FFFFFF', 1],
  [slashFallingPath, '#FFFFFF', 2],
])
export const IconEraser = /* @__PURE__ */ icon(eraserPath)
/**
 * One part with slot 0, so `color` replaces the red of the whole drawing; in `IconCloseCircleBg`
 * the disc would stay.
 */
export const IconFailed = /* @__PURE__ */ icon([[xCircleFillPath, '#F53F3F', 0]])
export const IconFeedback = /* @__PURE__ */ icon(chatTextPath)
export const IconFileAdd = /* @__PURE__ */ icon(filePlusPath)
export const IconFilter = /* @__PURE__ */ icon(funnelPath)
export const IconFollow = /* @__PURE__ */ icon(userPlusPath)
export const IconGoodsNone = /* @__PURE__ */ icon(packageNonePath)
export const IconGoodsNormal = /* @__PURE__ */ icon(packagePath)
export const IconGoodsOut = /* @__PURE__ */ icon(packageShortPath)
export const IconHelp = /* @__PURE__ */ icon(questionPath)
/**
 * `IconNewInfo` and `Iconguanyu` use this path as well, so an edit to `infoPath` shows in each of
 * them.
 */
export const IconInfo = /* @__PURE__ */ icon(infoPath)
export const IconInfoCircle = /* @__PURE__ */ icon(infoFillPath)
/**
 * Same path as `IconTagPro`, which the test ties to the `IconFont` name `item`. `IconTag` is no
 * variant of it: that one takes a bookmark.
 */
export const IconLabelTag = /* @__PURE__ */ icon(tagPath)
export const IconLandlord = /* @__PURE__ */ icon(keyPath)
export const IconLicense = /* @__PURE__ */ icon(certificatePath)
export const IconLineDown = /* @__PURE__ */ icon(arrowLineDownPath)
export const IconLineUp = /* @__PURE__ */ icon(arrowLineUpPath)
/**
 * Differs from what `TamoIcon` draws for `iconLocation`, and the test keeps it so; swapping one
 * for the other changes the picture.
 */
export const IconLocation = /* @__PURE__ */ icon(mapPinSimplePath)
/**
 * `color` reaches the shoulders alone; background, hair and face are fixed. The order matters: the
 * face comes last and so lies over the hair.
 */
export const IconManAvatar = /* @__PURE__ */ icon([
  [discPath, '#DFEEFF'],
  [avatarShouldersPath, '#1A6AFF', 0],
  [avatarShortHairPath, '#3B4252'],
  [avatarFacePath, '#FFD9BF'],
])
export const IconMapLocation = /* @__PURE__ */ icon(mapPinAreaPath)
export const IconMapPosition = /* @__PURE__ */ icon(gpsFixPath)
export const IconMessageCircleBg = /* @__PURE__ */ icon([
  [discPath, '#E8F4FF'],
  [chatDotsFill056Path, '#1A6AFF', 0],
])
export const IconMinusOutline = /* @__PURE__ */ icon(minusCirclePath)
export const IconMore = /* @__PURE__ */ icon(dotsThreeBoldPath)
export const IconMove = /* @__PURE__ */ icon(arrowsOutCardinalPath)
export const IconNewAdd = /* @__PURE__ */ icon(plusSquarePath)
export const IconNewAddress = /* @__PURE__ */ icon(mapPinLinePath)
export const IconNewArrowDown = /* @__PURE__ */ icon(caretDownPath)
export const IconNewChecked = /* @__PURE__ */ icon([[checkCircleFillPath, '#1A6AFF', 0]])
/**
 * Ring and disc share slot 0 and therefore change together: ['red', 'blue'] makes both red, and
 * 'blue' is not used. The tick has no slot and stays white.
 */
export const IconNewCheckedWithCircle = /* @__PURE__ */ icon([
  [circlePath, '#1A6AFF', 0],
  [disc076Path, '#1A6AFF', 0],
  [checkBold048Path, '#FFFFFF'],
])
/**
 * No slot here, nor in the other weather drawings, so `color` has no effect: with `color="red"`
 * the cloud is still '#BFDFFF'. As a bare path it would take the text colour or the caller's.
 */
export const IconNewCloudy = /* @__PURE__ */ icon([[cloudSolidPath, '#BFDFFF']])
export const IconNewDel = /* @__PURE__ */ icon(trashPath)
/**
 * Drizzle, heavy rain, snow and sleet share one cloud path and the same two blues. They differ in
 * the second part, which is drawn over the cloud.
 */
export const IconNewDrizzle = /* @__PURE__ */ icon([
  [cloudHighPath, '#BFDFFF'],
  [dropsLightPath, '#448BFF'],
])
export const IconNewFunnel = /* @__PURE__ */ icon(funnelSimplePath)
export const IconNewHeavyRain = /* @__PURE__ */ icon([
  [cloudHighPath, '#BFDFFF'],
  [dropsHeavyPath, '#448BFF'],
])
export const IconNewHeavySnow = /* @__PURE__ */ icon([
  [cloudHighPath, '#BFDFFF'],
  [snowHeavyPath, '#448BFF'],
])
export const IconNewInfo = /* @__PURE__ */ icon(infoPath)
export const IconNewLightSnow = /* @__PURE__ */ icon([
  [cloudHighPath, '#BFDFFF'],
  [snowLightPath, '#448BFF'],
])
export const IconNewMapLevel = /* @__PURE__ */ icon(stackPath)
export const IconNewMessagge = /* @__PURE__ */ icon(chatCircleDotsPath)
/**
 * The sun comes first so that the cloud lies over it; swapped, the sun would cover the cloud. This
 * cloud has its own path, so edits to the one in the rain and snow drawings do not reach it.
 */
export const IconNewPartlyCloudy = /* @__PURE__ */ icon([
  [sunBehindPath, '#FFC227'],
  [cloudLowPath, '#BFDFFF'],
])
export const IconNewRefesh = /* @__PURE__ */ icon(arrowsClockwisePath)
export const IconNewSetting = /* @__PURE__ */ icon(gearFinePath)
export const IconNewSleet = /* @__PURE__ */ icon([
  [cloudHighPath, '#BFDFFF'],
  [sleetPath, '#448BFF'],
])
/**
 * The yellow is written out again in `IconNewPartlyCloudy`, so the two suns match just as long as
 * both texts agree.
 */
export const IconNewSun = /* @__PURE__ */ icon([[sunFillPath, '#FFC227']])
export const IconNewValue = /* @__PURE__ */ icon(arrowCircleRightPath)
export const IconNotice = /* @__PURE__ */ icon(megaphoneSimplePath)
export const IconOldValue = /* @__PURE__ */ icon(clockCounterClockwisePath)
export const IconOrder = /* @__PURE__ */ icon(receiptPath)
export const IconOutdoor = /* @__PURE__ */ icon(doorOpenPath)
export const IconPassword = /* @__PURE__ */ icon(lockKeyPath)
/**
 * The closed eye, with the open one in `IconPasswordShow`. Whether an eye tells the present state
 * or what a press will do is up to the caller.
 */
export const IconPasswordHide = /* @__PURE__ */ icon(eyeClosedPath)
export const IconPasswordShow = /* @__PURE__ */ icon(eyePath)
export const IconPencil = /* @__PURE__ */ icon(pencilSimplePath)
export const IconPhone = /* @__PURE__ */ icon(phonePath)
export const IconPhoto = /* @__PURE__ */ icon(imagesPath)
export const IconPinglun = /* @__PURE__ */ icon(chatCenteredTextPath)
export const IconPitchOn = /* @__PURE__ */ icon(checkBoldPath)
export const IconPlay = /* @__PURE__ */ icon(playCirclePath)
export const IconPlus = /* @__PURE__ */ icon(plusPath)
export const IconPoint = /* @__PURE__ */ icon(pushPinPath)
export const IconQuestion = /* @__PURE__ */ icon(questionFillPath)
export const IconReduce = /* @__PURE__ */ icon(minusPath)
export const IconRefresh = /* @__PURE__ */ icon(arrowClockwisePath)
export const IconRemarkAll = /* @__PURE__ */ icon(notePath)
export const IconRemove = /* @__PURE__ */ icon(minusCircleFillPath)
export const IconReset = /* @__PURE__ */ icon(arrowArcLeftPath)
export const IconReturnGood = /* @__PURE__ */ icon(packageBackPath)
export const IconSave = /* @__PURE__ */ icon(floppyDiskPath)
export const IconScan = /* @__PURE__ */ icon(scanLinePath)
export const IconSearch = /* @__PURE__ */ icon(magnifyingGlassPath)
export const IconSend = /* @__PURE__ */ icon(paperPlaneTiltPath)
/**
 * `IconNewSetting` and `Iconshezhi` are gears from paths of their own, so changing this one leaves
 * them as they are.
 */
export const IconSetting = /* @__PURE__ */ icon(gearPath)
export const IconShare = /* @__PURE__ */ icon(shareNetworkPath)
export const IconShop = /* @__PURE__ */ icon(storefrontFillPath)
export const IconShopAll = /* @__PURE__ */ icon(storeAllPath)
export const IconShoppingCart = /* @__PURE__ */ icon(shoppingCartPath)
export const IconSignStore = /* @__PURE__ */ icon(storePenPath)
/**
 * The path of `IconCheckedFull` given bare, so it starts in the text colour instead of blue.
 */
export const IconSolidChecked = /* @__PURE__ */ icon(checkCircleFillPath)
export const IconSort = /* @__PURE__ */ icon(arrowsDownUpPath)
export const IconSortArrow = /* @__PURE__ */ icon(arrowUpPath)
export const IconSource = /* @__PURE__ */ icon(flowArrowPath)
export const IconStore = /* @__PURE__ */ icon(storefrontPath)
export const IconStoreAcount = /* @__PURE__ */ icon(walletPath)
export const IconStruct = /* @__PURE__ */ icon(treeStructurePath)
/**
 * Nothing but the starting green sets this apart from `IconCheckedFull`; given the same `color`,
 * both draw the same.
 */
export const IconSuccess = /* @__PURE__ */ icon([[checkCircleFillPath, '#00B42B', 0]])
export const IconTS = /* @__PURE__ */ icon(wrenchPath)
export const IconTag = /* @__PURE__ */ icon(bookmarkSimpleFillPath)
export const IconTagNew = /* @__PURE__ */ icon(tagFillPath)
export const IconTagPro = /* @__PURE__ */ icon(tagPath)
export const IconTime = /* @__PURE__ */ icon(timerPath)
export const IconTranform = /* @__PURE__ */ icon(swapPath)
export const IconUpFilled = /* @__PURE__ */ icon(caretUpFillPath)
export const IconUpload = /* @__PURE__ */ icon(uploadSimplePath)
export const IconVersion = /* @__PURE__ */ icon(arrowCircleUpPath)
export const IconWaitHandle = /* @__PURE__ */ icon(hourglassMediumPath)
export const IconWarn = /* @__PURE__ */ icon(warningPath)
/**
 * Built like `IconManAvatar`, with another hair path and other colours for shoulders and hair. The
 * hair comes after the shoulders and before the face, so it falls over the former and behind the
 * latter.
 */
export const IconWomanAvatar = /* @__PURE__ */ icon([
  [discPath, '#DFEEFF'],
  [avatarShouldersPath, '#FF7AA8', 0],
  [avatarLongHairPath, '#5B3A29'],
  [avatarFacePath, '#FFD9BF'],
])
export const IconZaicitijiao = /* @__PURE__ */ icon(repeatPath)
export const Iconbangzhu = /* @__PURE__ */ icon(headsetPath)
export const Iconguanyu = /* @__PURE__ */ icon(infoPath)
/**
 * The same caret as `IconArrowRightNew`; the one that takes `caretLeftPath` is `IconBack`.
 */
export const Iconleft = /* @__PURE__ */ icon(caretRightPath)
export const Iconshezhi = /* @__PURE__ */ icon(gearSixPath)
/**
 * Same path as `IconCollect`.
 */
export const Iconshoucang = /* @__PURE__ */ icon(starPath)
/**
 * Has a simpler bin than `IconNewDel`, from a separate path, so the two are not interchangeable.
 */
export const NewDeleteIcon = /* @__PURE__ */ icon(trashSimplePath)
export const NewRightIcon = /* @__PURE__ */ icon(arrowRightPath)
/**
 * Draws the same as `IconDownFilled`, so an edit to `caretDownFillPath` reaches both names.
 */
export const sanjiaoxiala = /* @__PURE__ */ icon(caretDownFillPath)
