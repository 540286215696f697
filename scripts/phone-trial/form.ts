import type * as Navigation from '../../packages/core/navigation'
import type {RoomOf} from './rooms'

/** A form library may need what only browsers have, and shows it no sooner than it validates. */
export async function tryForm(roomOf: RoomOf, press: (label: string) => void, shows: (text: string) => Promise<void>) {
  const {openRoute} = await roomOf<typeof Navigation>('@tamo/core/navigation')
  openRoute('RemoteAppBase.KitForm')
  await shows('门店名称')
  press('提交')
  await shows('请输入/选择门店名称')
}
