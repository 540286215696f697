/*
 * Lists the test page's buttons for operations on the app itself: leaving and rotating the page,
 * status bar, screenshots, position, navigation, maps, calls, sharing and print preview. The
 * constants above the list are sample data, some of it shared between buttons, and `origin` only
 * completes the web addresses.
 */
import type {Section} from './types'

/**
 * Passed in two shapes: nested under `point` for `openMap`, but spread flat beside the name and
 * address for `lookPointAmap`.
 */
const point = {longitude: 113.9544, latitude: 22.5405}
const place = {name: '深圳南山科技园店', address: '广东省深圳市南山区科苑路15号'}
const approval = {params: {business_key: 42, task_id: 9001}}

/**
 * Spread into each label of `printData`, so the labels differ only in name and storage.
 */
const made = {create_date: '2026-12-26 08:30', period_date: '2026-12-28 08:30', creator: '李娜'}
/**
 * The null is deliberate data in the list, so the preview also gets a gap between labels. The
 * three labels cover three storage conditions, and one has a long name.
 */
const printData = [
  {...made, name: '鲜切哈密瓜', storage_conditions: 'refrigerate'},
  null,
  {...made, name: '手工黑椒牛肉芝士三明治（全麦加大份）', storage_conditions: 'normal'},
  {...made, name: '鲜肉小馄饨', storage_conditions: 'freeze'},
]

export const operations = (origin: string): Section => ({
  title: '页面操作',
  samples: [
    ['backRN'],
    ['logout'],
    ['rotatePage', {dir: 90}, '横屏'],
    ['rotatePage', {dir: 0}, '竖屏'],
    ['changeOrientation'],
    ['setStatusBarDefault'],
    ['setStatusBarTranslucent'],
    ['setStatusBarBackgroundColor', '#FF7D00'],
    ['screenShotEnable'],
    ['screenShotDisEnable'],
    ['checkUseScreenShotEnable'],
    ['checkPageScreenShotEnable', '/salary/detail', '工资条'],
    ['checkPageScreenShotEnable', '/notice/list', '公告'],
    ['getPosition'],
    ['getCurrentPosition'],
    ['jumpToPage', {routeName: 'RemoteAppErp.DepartDocument', paramData: {id: 7}}, '应用页面'],
    ['jumpToPage', {routeName: 'Home'}, '首页'],
    ['jumpToPage', {routeName: 'PointPlanDetail', paramData: approval}, '点位'],
    ['jumpToPage', {routeName: 'BusinessDistrictDetail', paramData: approval}, '商圈'],
    ['hrsNavigate', {url: `${origin}/help/store-order`}],
    ['openMap', {point, ...place}],
    ['selectMap', {field: 'deliveryAddress'}],
    ['lookPointAmap', {...point, ...place}],
    ['nativeVideoPlayer', {url: `${origin}/samples/inspection.mp4`, type: 'video'}],
    ['openBrowserLink', {url: `${origin}/help/store-order`}],
    ['openTellCall', '13911110001'],
    ['openTellCall', '', '没有号码'],
    ['share', {title: '门店订货单', content: '每天 16:00 前提交，次日送达。', url: `${origin}/help/store-order`}],
    ['goWlan'],
    ['showPrintPreview', {printData, printType: 0}],
  ],
})
