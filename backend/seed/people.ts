/*
 * Defines the demo accounts: how they log in, which stores they see and what they may do. Profiles
 * share a few store objects, and a helper expands short lists of paths into single authorities
 * with running ids. It all happens at import, from top to bottom, so the order of the people
 * decides the ids of their rights. The accounts cover different cases on purpose, such as no
 * store, no rights, or two people behind one login.
 */
import type {Authority, StoreRecord, UserProfile} from '@tamo/core/session'

/**
 * Login data stands beside the profile, not in it, so a caller can hand out the profile alone.
 * Neither account nor tel is unique: 106 and 107 share both, and the password too, and differ by
 * id and company_id. A lookup has to expect more than one match.
 */
export type Person = {
  /** Who this is, for the list of demo accounts. */
  role: string
  /**
   * Plain text, compared with nothing here. The two who share an account have the same one, so it
   * can't tell them apart either.
   */
  password: string
  /** Must change the password before the identity service gives out tokens. */
  passwordExpired?: boolean
  /**
   * Required makes these five fields compulsory for each person, whatever UserProfile says of
   * them. The others may be missing: the supplier and the driver have no store, and some with a
   * store have no query_stores.
   */
  profile: UserProfile & Required<Pick<UserProfile, 'id' | 'name' | 'tel' | 'account' | 'company_id'>>
}

/**
 * The profiles refer to these very objects, so a change to one shows in all who hold it. The ids
 * 2001 to 2003 are also the first three that directories.ts gives out, in the same order. The head
 * office takes all of them by Object.values and so gets any store added here.
 */
const stores: Record<'nanshan' | 'futian' | 'luohu', StoreRecord> = {
  nanshan: {id: 2001, store_name: '深圳南山科技园店', enable_delivery_center: true, enable_organization: true},
  futian: {id: 2002, store_name: '深圳福田中心店', enable_delivery_center: false, enable_organization: true},
  luohu: {id: 2003, store_name: '深圳罗湖东门店', enable_delivery_center: false, enable_organization: true},
}

/**
 * Shared by all calls of rights(), so that no two authorities made by it have the same id. The
 * first one is 501.
 */
let lastRight = 500
/**
 * Each path becomes four authorities, one for each action, all under the same app_type. The store
 * manager's 26 paths make 104 of them, 501 to 604, so the next person starts at 605. Adding a path
 * shifts the ids of all rights made after it; nothing should rely on a particular number.
 */
const rights = (app_type: string, ...paths: string[]): Authority[] =>
  paths.flatMap(path => ['查询', '编辑', '新增', '审核'].map(action => ({id: ++lastRight, path, action, app_type})))

/**
 * These ids are fixed, unlike those from rights(), and lie far above them. All eight have the same
 * path and action, so only the id tells one board from another; matching by path would find them
 * all. Only the head office has them.
 */
const boards = [100161, 100162, 100178, 100179, 100180, 100181, 100182, 100205].map(id => ({
  id,
  path: '集团看板',
  action: '查询',
  app_type: 'ERP',
}))

/**
 * The accounts here are the keys that bookmarks.ts looks up; those without an entry there get its
 * defaults. 109 must reset the password according to the profile, while 110 is marked by
 * passwordExpired outside it, so the two cases are told apart in different places.
 */
export const people: Person[] = [
  {
    role: '店长 (store manager)',
    password: 'tamo1234',
    profile: {
      id: 101,
      name: '李娜',
      tel: '13911110001',
      account: 'lina',
      company_id: 1001,
      store: stores.nanshan,
      query_stores: [stores.nanshan, stores.futian],
      org_ids: [5, 9],
      user_type: 'USER',
      business_dept: 'STORE',
      inner_user: true,
      authorities: [
        ...rights('ERP', '门店补货单', '收货单', '门店盘点单', '零售调价', '日商分析', '会员分析', '商品销售分析'),
        ...rights(
          'ERP',
          '商品档案',
          '采购订单',
          '采购收货单',
          '采购退货单',
          '库存查询',
          '库存盘点',
          '价签申请',
          '门店零售价',
        ),
        ...rights('SMS', '任务管理', '巡店管理', 'APP任务待办', 'APP任务单管理', 'APP店务助手', 'APP巡店记录'),
        ...rights('HRS', 'APP打卡', 'APP排班', 'APP考勤'),
        ...rights('FSMS', '质量提报', '食品安全自查'),
      ],
    },
  },
  {
    role: '加盟商 (franchisee)',
    password: 'tamo1234',
    profile: {
      id: 102,
      name: '王建国',
      tel: '13911110002',
      account: 'wangjg',
      company_id: 1001,
      store: stores.luohu,
      query_stores: [stores.luohu],
      org_ids: [12],
      user_type: 'CLIENT',
      business_dept: 'STORE',
      authorities: [
        ...rights('ERP', '门店补货单', '商品档案', '库存查询', '门店零售价'),
        ...rights('FSS', '门店费用'),
        ...rights('BMS', '月度对账单(APP)'),
      ],
    },
  },
  {
    role: '供应商 (supplier)',
    password: 'tamo1234',
    profile: {
      id: 103,
      name: '陈晓明',
      tel: '13911110003',
      account: 'chenxm',
      company_id: 1001,
      org_ids: [],
      user_type: 'SUPPLIER',
      supplier: {id: 3301},
      authorities: rights('SCM', '采购订单', '发货单', '备货单'),
    },
  },
  {
    role: '司机 (driver)',
    password: 'tamo1234',
    profile: {
      id: 104,
      name: '赵刚',
      tel: '13911110004',
      account: 'zhaog',
      company_id: 1001,
      org_ids: [21],
      user_type: 'USER',
      business_dept: 'LOGISTICS_CENTER',
      authorities: [],
    },
  },
  {
    role: '总部 (head office)',
    password: 'tamo1234',
    profile: {
      id: 105,
      name: '周慧敏',
      tel: '13911110005',
      account: 'zhouhm',
      company_id: 1001,
      store: stores.futian,
      query_stores: Object.values(stores),
      org_ids: [1, 5, 9, 12, 21],
      user_type: 'USER',
      business_dept: 'ADMIN_CENTER',
      inner_user: true,
      authorities: [
        ...boards,
        ...rights('ERP', '日商分析', '营业收款报表', '会员分析', '配送分析', '区域销售分析', '门店补货单', '收货单'),
        ...rights('HRS', 'APP打卡', 'APP排班', 'APP花名册', 'APP人事报表', 'APP薪资'),
        ...rights(
          'ERP',
          '审批',
          '供应商管理',
          '合同管理',
          '商品档案',
          '商品资质查询',
          '库存查询',
          '采价计划',
          '证件管理',
        ),
        ...rights('SCM', '采购订单', '门店订单', '发货单', '备货单', '新品申请', '采购计划'),
        ...rights('CRM', '线索管理', '潜在客户', '客户管理', '营销活动'),
        ...rights('TMS', '配送任务'),
        ...rights('SDS', '选址管理', '商圈规划', '点位规划', '建店申请', '待售店铺', '租赁合约'),
        ...rights('EMS', '施工项目'),
        ...rights('MEM', '积分审批管理', '门店储值激励报表'),
      ],
    },
  },
  {
    role: '两个账号之一 (one of two accounts)',
    password: 'tamo1234',
    profile: {
      id: 106,
      name: '孙丽',
      tel: '13911110006',
      account: 'sunli',
      company_id: 1001,
      store: stores.luohu,
      query_stores: [stores.luohu],
      org_ids: [12],
      user_type: 'USER',
      business_dept: 'STORE',
      authorities: rights('ERP', '门店补货单', '收货单', '会员分析'),
    },
  },
  {
    role: '两个账号之二 (the other account)',
    password: 'tamo1234',
    profile: {
      id: 107,
      name: '孙丽',
      tel: '13911110006',
      account: 'sunli',
      company_id: 4754,
      org_ids: [3],
      user_type: 'USER',
      business_dept: 'STOCK_CENTER',
      authorities: rights('WMS', '库存查询', '装箱单'),
    },
  },
  {
    role: '客服，未绑定手机 (customer service, no phone bound)',
    password: 'tamo1234',
    profile: {
      id: 108,
      name: '客服一号',
      tel: '',
      account: 'kefu01',
      company_id: 1001,
      org_ids: [7],
      user_type: 'USER',
      business_dept: 'ADMIN_CENTER',
      customer_service_account: true,
      customer_service_tel: '',
      authorities: rights('ERP', '会员分析'),
    },
  },
  {
    role: '须改密码 (must change the password)',
    password: '123456',
    profile: {
      id: 109,
      name: '何伟',
      tel: '13911110009',
      account: 'hewei',
      company_id: 1001,
      store: stores.futian,
      org_ids: [9],
      user_type: 'USER',
      business_dept: 'STORE',
      need_reset_pwd: true,
      authorities: rights('ERP', '收货单'),
    },
  },
  {
    role: '密码已过期 (password has run out)',
    password: '123456',
    passwordExpired: true,
    profile: {
      id: 110,
      name: '郭敏',
      tel: '13911110010',
      account: 'guomin',
      company_id: 1001,
      store: stores.futian,
      org_ids: [9],
      user_type: 'USER',
      business_dept: 'STORE',
      authorities: rights('ERP', '收货单'),
    },
  },
  {
    role: '审核员，无需验证码 (review, no code needed)',
    password: 'tamo1234',
    profile: {
      id: 111,
      name: '审核员',
      tel: '13800000000',
      account: 'review',
      company_id: 1001,
      store: stores.nanshan,
      query_stores: [stores.nanshan],
      org_ids: [5],
      user_type: 'USER',
      business_dept: 'STORE',
      authorities: rights('ERP', '门店补货单', '收货单'),
    },
  },
]
