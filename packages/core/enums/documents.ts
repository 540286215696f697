// States of the business documents, as the services name or number them.

export const purchaseOrderEnum = {create: 'create', audit: 'audit', invalid: 'invalid'} as const

export const purchaseReceiptEnum = {create: 'create', audit: 'audit'} as const

export const purchaseReturnEnum = {create: 'create', audit: 'audit'} as const

/**
 * Two states go beyond the usual create, audit and invalid: data and temporary. A switch written
 * for purchaseOrderEnum would let both fall through.
 */
export const storeReplenishmentEnum = {
  data: 'data',
  create: 'create',
  audit: 'audit',
  temporary: 'temporary',
  invalid: 'invalid',
} as const

export const callInEnum = {transfer: 'transfer', create: 'create', audit: 'audit'} as const

export const callOutEnum = {create: 'create', audit: 'audit'} as const

/**
 * Text states only. Whether a step passed or was rejected shows in the numbers of
 * internalApplyStatusEnum.
 */
export const internalApplyEnum = {create: 'create', audit: 'audit', handled: 'handled', approved: 'approved'} as const

export const retailPriceAdjustEnum = {
  create: 'create',
  audit: 'audit',
  takeEffect: 'takeEffect',
  invalid: 'invalid',
} as const

export const ingredientProductAdjustEnum = {create: 'create', audit: 'audit', pass: 'pass'} as const

export const storeReserveEnum = {create: 'create', audit: 'audit'} as const

export const wholesaleOrderEnum = {create: 'create', audit: 'audit', invalid: 'invalid'} as const

export const wholesaleSaleEnum = {create: 'create', audit: 'audit'} as const

export const wholesaleReturnEnum = {create: 'create', audit: 'audit'} as const

export const sameStoreTransferEnum = {create: 'create', audit: 'audit'} as const

export const inventoryCheckEnum = {create: 'create', audit: 'audit', finish: 'finish'} as const

export const inventoryAdjustEnum = {create: 'create', audit: 'audit'} as const

/**
 * Keys are in capitals here like their values, while the later tables with capital values have
 * small keys.
 */
export const transferBasketInOutEnum = {INIT: 'INIT', AUDIT: 'AUDIT', HANDLE: 'HANDLE', APPROVE: 'APPROVE'} as const

export const badgeOrderEnum = {none: 'none', part: 'part', all: 'all'} as const

/**
 * Compare with the value, not the key: "AUDIT" equals neither "audit" nor purchaseOrderEnum.audit,
 * as string comparison heeds capitals.
 */
export const storeApplicationOrderEnum = {init: 'INIT', audit: 'AUDIT', approve: 'APPROVE', handle: 'HANDLE'} as const

export const storeReserveOrderEnum = {init: 'INIT', audit: 'AUDIT', invalid: 'INVALID'} as const

export const receiveOrderEnum = {init: 'INIT', audit: 'AUDIT', invalid: 'INVALID'} as const

export const returnOrderEnum = {init: 'INIT', audit: 'AUDIT', invalid: 'INVALID'} as const

export const deliveryOrderEnum = {init: 'INIT', audit: 'AUDIT', invalid: 'INVALID'} as const

export const deliveryInOrderEnum = {out: 'OUT', init: 'INIT', audit: 'AUDIT', invalid: 'INVALID'} as const

/**
 * Keys and values differ in more than capitals: all stands for "ALLIN", so upper-casing a key
 * doesn't give its value.
 */
export const deliveryInStateEnum = {all: 'ALLIN', partin: 'PARTIN', unin: 'UNIN'} as const

export const stockCheckOrderEnum = {init: 'INIT', audit: 'AUDIT', finish: 'FINISH'} as const

/**
 * The numeric tables start here. create is 0, which is falsy, so a plain truth test can't tell it
 * from an absent status; compare with ===.
 */
export const purchaseOrderStatusEnum = {create: 0, audit: 1, invalid: 2} as const

/**
 * Numbers rise with progress: part is 1 and all is 2.
 */
export const purchaseOrderInStatusEnum = {none: 0, part: 1, all: 2} as const

export const purchaseReceiptStatusEnum = {create: 0, audit: 1} as const

/**
 * Unlike purchaseOrderInStatusEnum, the finished state is 1 and the partial one 2. A check such as
 * "status >= 1" takes in both, and "status === 2" means part, not done.
 */
export const purchaseReceiptSettleStatusEnum = {not: 0, already: 1, part: 2} as const

export const purchaseReturnStatusEnum = {create: 0, audit: 1} as const

export const purchaseReturnSettleStatusEnum = {not: 0, already: 1, part: 2} as const

/**
 * Ordered as in purchaseOrderInStatusEnum, with 2 for complete, and not as in the settlement
 * tables.
 */
export const callInCompleteStatusEnum = {not: 0, part: 1, all: 2} as const

export const callOutCompleteStatusEnum = {not: 0, part: 1, all: 2} as const

/**
 * Ordered as in the settlement tables: 1 is fully paid, 2 only partly.
 */
export const wholesaleSalePayStatusEnum = {not: 0, already: 1, part: 2} as const

export const wholesaleReturnPayStatusEnum = {not: 0, already: 1, part: 2} as const

/**
 * Even numbers are rejections and odd ones passes; the handled pair comes before the approved
 * pair, so 3 is passed in handling and 5 in approval.
 */
export const internalApplyStatusEnum = {
  handledRejected: 2,
  handledPassed: 3,
  approvedRejected: 4,
  approvedPassed: 5,
} as const

/**
 * return is 0, so a truth test would treat it like a type that was not given.
 */
export const internalApplyTypeEnum = {return: 0, straight: 1} as const
