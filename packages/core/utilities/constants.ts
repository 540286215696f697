/*
 * Gathers shared constants and builds the service addresses from the configured API host. They are
 * computed once, when the module loads, so a later change of settings.apiUrl does not reach them.
 */
import {RANGE, REGEX, ZERO} from '@tamo/core/numbers'
import {settings} from '@tamo/core/settings'

/**
 * Each name is both the key in NewApiService and, unless FOLDERS says otherwise, the last part of
 * the address.
 */
const SERVICES = [
  'bi',
  'bi-new',
  'bms',
  'center',
  'erp_app',
  'erp_export',
  'erp',
  'kms',
  'member',
  'oa',
  'retail',
  'retail_new',
  'scm',
  'tms',
  'wms_export',
  'wms',
  'tamo-wms',
  'allowance',
  'auth',
  'contract',
  'dmc',
  'ems',
  'export',
  'fsms',
  'gateway',
  'hrs',
  'kingdee',
  'duskline',
  'open_api',
  'wechat',
  'wmshandle',
  'workorder',
  'storemanager',
  'fss',
  'kwint',
  'workimg',
  'purchase',
  'oms',
  'sms',
  'qel',
  'mdm',
  'logistics',
]

/**
 * With this entry, NewApiService.qel and NewApiService.oms give the same address.
 */
const FOLDERS: Record<string, string | undefined> = {qel: 'oms'}

export const CONST = {
  ENVIRONMENT: {DEV: 'development', PRODUCTION: 'production'},
  RANGE,
  ZERO,
  REGEX,
  /** Base address of each back-end service. */
  NewApiService: Object.fromEntries(
    SERVICES.map(service => [service, `${settings.apiUrl.replace(/\/$/, '')}/${FOLDERS[service] ?? service}`]),
  ) as Record<string, string>,
} as const

/** Kinds of errors in a form. */
export const ErrorType = {
  REQUIRED: 'required',
  MAX_LENGTH: 'maxLength',
  MIN_LENGTH: 'minLength',
  MAX: 'max',
  MIN: 'min',
  PATTERN: 'pattern',
  VALIDATE: 'validate',
} as const
