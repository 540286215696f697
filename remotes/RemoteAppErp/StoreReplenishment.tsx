import type {RemoteScreenProps} from '../types'
import StoreOrder from './StoreOrder'

/** The store orders, under the name that most stores know; the workbench's banner opens them for an activity. */
export default function StoreReplenishment(props: RemoteScreenProps) {
  return <StoreOrder {...props} title={props.route.params?.activityEntry ? '活动备货' : undefined} />
}
