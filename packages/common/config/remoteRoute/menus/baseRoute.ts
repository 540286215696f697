/*
 * Lists the BASE screens, all of them pages: none shows as a tile and none names a right. Several
 * groups share a moduleName and several screens share a name, so the route is what tells them
 * apart.
 */
import {type MenuGroup, page} from '../menu'

/**
 * No entry here brings a picture, so entriesOf leaves image undefined for the whole system. A
 * picture given to one page would also show on the pages after it, across group borders, until
 * another entry brings its own. The name 选择商品 stands on DeprecatedSelectGoods,
 * DeprecatedNewSelectGoods and DeprecatedSelectGoodsData; a search by name that takes the first
 * fit ends at DeprecatedSelectGoods, so moving these groups changes its result.
 */
export const baseRoute: MenuGroup[] = [
  {moduleName: '基础webView', entries: [page('BaseWebView', '基础业务 webView')]},
  {moduleName: '关于版本', entries: [page('AboutVersion', '关于版本')]},
  {moduleName: '用户信息', entries: [page('UserInfo', '用户信息-编辑')]},
  {
    moduleName: '我的',
    entries: [
      page('MinSetting', '我的设置'),
      page('AccountListView', '切换账户'),
      page('SwitchTheme', '切换主题'),
      page('HelpPage', '客服与帮助'),
      page('CustomAuth', '客服授权'),
      page('H5Page', 'H5调试页面'),
      page('VerifyPhone', '验证手机号'),
      page('ModifyPassword', '修改密码'),
      page('ModifyPhone', '修改手机号'),
      page('SuccessPage', '修改成功'),
    ],
  },
  {moduleName: '选择商品', entries: [page('DeprecatedSelectGoods', '选择商品')]},
  {
    moduleName: '选择商品详情',
    entries: [
      page('DeprecatedSelectGoodsDetail', '选择商品详情'),
      page('DeprecatedSelectGoodsDetails', '选择商品详情'),
    ],
  },
  {moduleName: '选择商品预览详情', entries: [page('DeprecatedSelectGoodsDetailsPreview', '选择商品预览详情')]},
  {moduleName: '选择商品', entries: [page('DeprecatedNewSelectGoods', '选择商品')]},
  {
    moduleName: '商品详情',
    entries: [page('DeprecatedNewSelectGoodsDetail', '商品详情'), page('DeprecatedNewSelectGoodsDetails', '商品详情')],
  },
  {
    moduleName: '选择门店',
    entries: [
      page('DeprecatedSelectStoreH5', '选择门店'),
      page('DeprecatedSelectStore', '选择门店'),
      page('DeprecatedSelectStoreNew', '选择门店'),
    ],
  },
  {moduleName: '选择门店区域', entries: [page('DeprecatedSelectStoreArea', '选择门店区域')]},
  {moduleName: '选择门店标签', entries: [page('DeprecatedSelectStoreLabel', '选择门店标签')]},
  {
    moduleName: '选择仓库',
    entries: [page('DeprecatedSelectStoreHouse', '选择仓库'), page('DeprecatedSelectStoreHouseNew', '选择仓库')],
  },
  {moduleName: '选择供应商', entries: [page('DeprecatedSelectSupplier', '选择供应商')]},
  {moduleName: '选择分类', entries: [page('DeprecatedSelectCategory', '选择分类')]},
  {moduleName: '选择商品', entries: [page('DeprecatedSelectGoodsData', '选择商品')]},
  {
    moduleName: '首页',
    entries: [
      page('Notice', '公告'),
      page('Details', '公告详情'),
      page('NoticeSearch', '公告搜索'),
      page('SocialBound', '第三方绑定'),
    ],
  },
]
