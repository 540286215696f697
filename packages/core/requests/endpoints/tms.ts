import {ErpHttp} from '../clients'
import {endpoint} from '../endpoint'
import type {Id} from './types'

export type Certification = {tel?: string; end_point: 'H5'}

/** The page on which the person proves who they are. */
export type CertificationLink = {console_url?: string} | null

/** `admin`: may authorise employees. */
export type CertificationStatus = {is_activated?: boolean; proxy_operator_is_verified?: boolean; admin?: boolean}

export const certify = endpoint<CertificationLink, Certification>(ErpHttp, '/tms/qel.tms.sign.certification', {
  zeroAsText: true,
})
export const certifyEmployee = endpoint<CertificationLink, Certification & {name: string; store_id?: Id}>(
  ErpHttp,
  '/tms/qel.tms.sign.employ.certification',
)
export const checkCertification = endpoint<CertificationStatus | null, {tel?: string}>(
  ErpHttp,
  '/tms/qel.tms.sign.certification.check',
  // It only reads, whatever its last word says.
  {timeout: 20_000, hideLoading: true, zeroAsText: true},
)
