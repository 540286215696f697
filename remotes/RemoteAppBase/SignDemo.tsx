/*
 * Shows SignatureExample when the route's example param is truthy, and SignatureDemo otherwise,
 * also when the route has no params; the title follows the same choice.
 */
import {PageWrapper} from '@tamo/common'
import {SignatureDemo, SignatureExample} from '@tamo/common/components/signatureComponents'
import type {RemoteScreenProps} from '../types'

export default function SignDemo({route}: RemoteScreenProps) {
  const {example} = (route.params ?? {}) as {example?: boolean}
  return (
    <PageWrapper title={example ? 'SignatureExample' : 'SignatureDemo'} theme="light-content">
      {example ? <SignatureExample /> : <SignatureDemo />}
    </PageWrapper>
  )
}
