import type {RemoteScreenProps} from '../types'
import PurchaseOrder from './PurchaseOrder'
import StoreOrder from './StoreOrder'

/** The store orders, under the name that most stores know; the workbench's banner opens a new one for an activity. */
export default function StoreReplenishment(props: RemoteScreenProps) {
  return props.route.params?.activityEntry ? <PurchaseOrder {...props} title="活动备货" /> : <StoreOrder {...props} />
}
